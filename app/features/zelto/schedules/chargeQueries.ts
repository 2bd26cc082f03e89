/*
 * Reads the charging plans of the active car through the telematics SDK and caches them per VIN,
 * already sorted.
 */
import { useQuery } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';

import { sortPlans } from './planTimes';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';

export type ChargeConfig = { charges?: ZAVSchedulePlan[] };

/**
 * The VIN is part of the key, so after a change of car the plans of the previous one aren't shown.
 */
export const getChargeConfigQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'chargeConfig'] as const;

/**
 * Stays idle while there is no active VIN, and runs even when the phone is offline.
 */
export function useChargeConfigQuery() {
  const { activeVIN } = useZeltoTelematicsInfo();
  return useQuery<ChargeConfig>({
    queryKey: getChargeConfigQueryKey(activeVIN),
    queryFn: async () => {
      const config = await ZAVTelematics.getChargeConfig();
      return { ...config, charges: sortPlans(config.charges) };
    },
    enabled: !!activeVIN,
    networkMode: 'always',
  });
}
