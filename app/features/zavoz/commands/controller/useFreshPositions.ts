import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import type { TelematicsProfile } from '@/api/telematics/unitRecords';
import { TelematicsUnitsApi } from '@/services/backend/registry/telematics';

import { getTelematicsAvailableCommandsQueryOptions } from '../queries';
import { TelematicsCommandsEnum } from '../TelematicsCommandsEnum';

/** Requests the current position of each unit once. The positions arrive by WebSocket. */
export function useFreshPositions(units: readonly TelematicsProfile[]): void {
  const client = useQueryClient();

  useEffect(() => {
    let isCurrent = true;
    const requestPosition = async ({ id }: TelematicsProfile) => {
      const commands = await client.fetchQuery(getTelematicsAvailableCommandsQueryOptions(id));
      const mobileCode = commands[TelematicsCommandsEnum.Position]?.mobileCode;
      if (mobileCode && isCurrent)
        await TelematicsUnitsApi.securityObjectControllerSendCommand(id, { mobileCode });
    };
    void Promise.allSettled(units.map(requestPosition));
    return () => {
      isCurrent = false;
    };
  }, [client, units]);
}
