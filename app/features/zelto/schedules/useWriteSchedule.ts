import { useQueryClient } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';
import { refreshQueries } from '@/services/query/refreshQueries';

import { getChargeConfigQueryKey } from './chargeQueries';
import { getDrivePreparationsQueryKey } from './driveQueries';
import { sortPlans } from './planTimes';
import { useCarCommand } from '../connection/useCarCommand';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';

/** By the name under which the car's answer holds the plans. */
const schedules = {
  drives: {
    getQueryKey: getDrivePreparationsQueryKey,
    configure: (drives: ZAVSchedulePlan[]) =>
      ZAVTelematics.configureDrivePreparation({ isEnabled: true, drives }),
  },
  charges: {
    getQueryKey: getChargeConfigQueryKey,
    configure: (charges: ZAVSchedulePlan[]) => ZAVTelematics.configureCharging({ isEnabled: true, charges }),
  },
};

export type ScheduleKind = keyof typeof schedules;

/** Gives the function that replaces a whole schedule of the active car and says whether the car has taken it. */
export function useWriteSchedule(kind: ScheduleKind): (plans: ZAVSchedulePlan[]) => Promise<boolean> {
  const client = useQueryClient();
  const sendCommand = useCarCommand();
  const { getQueryKey, configure } = schedules[kind];
  const queryKey = getQueryKey(useZeltoTelematicsInfo().activeVIN);

  return (plans) =>
    sendCommand(() => configure(plans), {
      onSuccess: () => {
        // Should the reading fail, the next write must not build on the list from before this one.
        client.setQueryData(queryKey, { [kind]: sortPlans(plans) });
        return refreshQueries(client, [queryKey]);
      },
    });
}
