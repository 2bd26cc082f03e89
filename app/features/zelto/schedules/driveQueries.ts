import { useQuery } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';
import type { QueryOverrides } from '@/services/query/queryOverrides';

import { sortPlans } from './planTimes';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';

export type DriveConfig = { drives?: ZAVSchedulePlan[] };

export const getDrivePreparationsQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'drives'] as const;

/** The planned departures, for which the active car prepares itself. */
export function useDrivePreparationsQuery(options?: QueryOverrides<DriveConfig>) {
  const { activeVIN } = useZeltoTelematicsInfo();
  return useQuery<DriveConfig>({
    queryKey: getDrivePreparationsQueryKey(activeVIN),
    queryFn: async () => {
      const config: DriveConfig = await ZAVTelematics.getDrivePreparationConfig();
      return { ...config, drives: sortPlans(config.drives) };
    },
    enabled: !!activeVIN,
    // The SDK has its own connection and reports its failures, so React Query must not pause offline.
    networkMode: 'always',
    ...options,
  });
}
