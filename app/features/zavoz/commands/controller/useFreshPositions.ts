import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import type { TelematicsProfile } from '@/api/telematics/unitRecords';
import { TelematicsUnitsApi } from '@/services/backend/registry/telematics';

import { getTelematicsAvailableCommandsQueryOptions } from '../queries';
import { TelematicsCommandsEnum } from '../TelematicsCommandsEnum';

/** Asks every unit once where it is. The answer comes over the gateway; nobody waits for it. */
export function useFreshPositions(units: readonly TelematicsProfile[]): void {
  const client = useQueryClient();

  useEffect(() => {
    let isCurrent = true;
    const ask = async ({ id }: TelematicsProfile) => {
      const commands = await client.fetchQuery(getTelematicsAvailableCommandsQueryOptions(id));
      const mobileCode = commands[TelematicsCommandsEnum.Position]?.mobileCode;
      if (mobileCode && isCurrent)
        await TelematicsUnitsApi.securityObjectControllerSendCommand(id, { mobileCode });
    };
    void Promise.allSettled(units.map(ask));
    return () => {
      isCurrent = false;
    };
  }, [client, units]);
}
