import { useQueryClient } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';
import { refreshQueries } from '@/services/query/refreshQueries';

import { getChargeConfigQueryKey } from './chargeQueries';
import { getDrivePreparationsQueryKey } from './driveQueries';
import { sortPlans } from './planTimes';
import { rebasePlans } from './rebasePlans';
import { useCarCommand } from '../connection/useCarCommand';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';

/** The keys are the names of the plan lists in the SDK's responses. */
const schedules = {
  drives: {
    getQueryKey: getDrivePreparationsQueryKey,
    read: async () => (await ZAVTelematics.getDrivePreparationConfig()).drives,
    configure: (drives: ZAVSchedulePlan[]) =>
      ZAVTelematics.configureDrivePreparation({ isEnabled: true, drives }),
  },
  charges: {
    getQueryKey: getChargeConfigQueryKey,
    read: async () => (await ZAVTelematics.getChargeConfig()).charges,
    configure: (charges: ZAVSchedulePlan[]) => ZAVTelematics.configureCharging({ isEnabled: true, charges }),
  },
};

export type ScheduleKind = keyof typeof schedules;

/**
 * Returns a function that changes one plan of the active car's schedule and resolves with whether that succeeded. The
 * car accepts only whole schedules, so the current one is read first: `loaded` may be hours old.
 */
export function useWriteSchedule(
  kind: ScheduleKind,
): (loaded: readonly ZAVSchedulePlan[], changed: readonly ZAVSchedulePlan[]) => Promise<boolean> {
  const client = useQueryClient();
  const sendCommand = useCarCommand();
  const { activeVIN, verifyAuthority } = useZeltoTelematicsInfo();
  const { getQueryKey, read, configure } = schedules[kind];
  const queryKey = getQueryKey(activeVIN);

  return (loaded, changed) => {
    let written: ZAVSchedulePlan[] = [];
    const write = async () => {
      written = rebasePlans(loaded, changed, sortPlans(await read()));
      // The SDK may be connected to another car by now.
      await verifyAuthority(undefined, activeVIN);
      return configure(written);
    };
    return sendCommand(write, {
      onSuccess: () => {
        // Update the cache first: if the refetch fails, the next write must not start from the outdated list.
        client.setQueryData(queryKey, { [kind]: sortPlans(written) });
        return refreshQueries(client, [queryKey]);
      },
    });
  };
}
