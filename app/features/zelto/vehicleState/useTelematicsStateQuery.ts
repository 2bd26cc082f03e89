import { skipToken, useQuery } from '@tanstack/react-query';

import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import type { QueryOverrides } from '@/services/query/queryOverrides';

export const getTelematicsStateQueryKey = (vin?: string | null) =>
  ['zelto-telematics', vin?.toUpperCase(), 'state'] as const;

/** What the car reports of itself. The SDK knows the active car alone: run it for no other VIN. */
export const useTelematicsStateQuery = (vin?: string | null, options?: QueryOverrides<ZAVVehicleState>) =>
  useQuery<ZAVVehicleState>({
    queryKey: getTelematicsStateQueryKey(vin),
    // Placeholder: it does not ask the SDK yet.
    queryFn: skipToken,
    staleTime: Infinity,
    enabled: !!vin,
    ...options,
  });
