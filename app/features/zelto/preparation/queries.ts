import { useQuery, useQueryClient } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { ZAVPreparationPlan } from '@/platform/telematicsSdk/types';
import { refreshQueries } from '@/services/query/refreshQueries';

import { useCarCommand } from '../connection/useCarCommand';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { sortPlans } from '../schedules/planTimes';

const PLANS_STAY_FRESH = 20 * 60_000;

export const getPreparationConfigQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'preparation-config'] as const;

/** The plans by which the active car prepares its cabin. */
export function useZeltoTelematicsPreparationConfigQuery() {
  const { activeVIN } = useZeltoTelematicsInfo();
  return useQuery({
    queryKey: getPreparationConfigQueryKey(activeVIN),
    queryFn: async () => {
      const config = await ZAVTelematics.getPreparationConfig();
      return { ...config, plans: sortPlans(config.plans) };
    },
    enabled: !!activeVIN,
    networkMode: 'always',
    staleTime: PLANS_STAY_FRESH,
  });
}

export function usePreparationConfig() {
  const client = useQueryClient();
  const sendCommand = useCarCommand();
  const { activeVIN, verifyAuthority } = useZeltoTelematicsInfo();
  const queryKey = getPreparationConfigQueryKey(activeVIN);

  /**
   * Applies one plan by its `commandType`, reads all again, and says whether the car has obeyed. The plan is made
   * from those that the car holds by now: another phone may have added or changed some.
   */
  const savePreparationConfig = (
    makePlan: (held: readonly ZAVPreparationPlan[]) => ZAVPreparationPlan,
  ): Promise<boolean> => {
    const save = async () => {
      const plan = makePlan((await ZAVTelematics.getPreparationConfig()).plans ?? []);
      // The SDK may serve another car by now.
      await verifyAuthority(undefined, activeVIN);
      return ZAVTelematics.configurePreparation(plan);
    };
    return sendCommand(save, { onSuccess: () => refreshQueries(client, [queryKey]) });
  };

  return { savePreparationConfig };
}
