import { useQuery, useQueryClient } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';
import { PreparationStatusEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVPreparationPlan } from '@/platform/telematicsSdk/types';
import { refreshQueries } from '@/services/query/refreshQueries';

import { useCarCommand } from '../connection/useCarCommand';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { sortPlans } from '../schedules/planTimes';

const STALE_TIME_MS = 20 * 60_000;

export const getPreparationConfigQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'preparation-config'] as const;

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
    // A running preparation ends by itself, long before the others are stale.
    staleTime: ({ state }) =>
      state.data?.plans.some(({ status }) => status === PreparationStatusEnum.Started) ? 0 : STALE_TIME_MS,
  });
}

export function usePreparationConfig() {
  const client = useQueryClient();
  const sendCommand = useCarCommand();
  const { activeVIN, verifyAuthority } = useZeltoTelematicsInfo();
  const queryKey = getPreparationConfigQueryKey(activeVIN);

  /**
   * Applies one plan according to its `commandType`, refetches all plans, and resolves with whether it succeeded.
   * `makePlan` receives the current plans in the car: another phone may have changed them.
   */
  const savePreparationConfig = (
    makePlan: (current: readonly ZAVPreparationPlan[]) => ZAVPreparationPlan,
  ): Promise<boolean> => {
    const save = async () => {
      const plan = makePlan((await ZAVTelematics.getPreparationConfig()).plans ?? []);
      // The SDK may be connected to another car by now.
      await verifyAuthority(undefined, activeVIN);
      return ZAVTelematics.configurePreparation(plan);
    };
    return sendCommand(save, { onSuccess: () => refreshQueries(client, [queryKey]) });
  };

  return { savePreparationConfig };
}
