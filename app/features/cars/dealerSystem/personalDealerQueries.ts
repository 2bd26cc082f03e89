import { useMutation, type UseMutationOptions, useQuery, useQueryClient } from '@tanstack/react-query';

import type { LSMarketingAction } from '@/api/garage/dealerRecords';
import { GarageApi } from '@/services/backend/registry/garage';
import { hasNoResponse } from '@/services/errors/hasNoResponse';
import { Refusal } from '@/services/errors/Refusal';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { refreshQueries } from '@/services/query/refreshQueries';
import { readList } from '@/services/query/responses';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { getLSClientInfoQueryKey } from './queries';

const PROMOTIONS_STAY_FRESH = 60 * 60_000;

export const useDealerPromotionsQuery = <Selected = LSMarketingAction[]>(
  brand: BrandConfigEnum,
  dealerPointId: number | undefined,
  options?: QueryOverrides<LSMarketingAction[], Selected>,
) =>
  useQuery({
    queryKey: [...getLSClientInfoQueryKey(), 'dealer', 'promotions', brand, dealerPointId],
    queryFn: async () =>
      readList(await GarageApi.v1DealerGetMarketingActionsHMACGet(brand, undefined, dealerPointId)),
    staleTime: PROMOTIONS_STAY_FRESH,
    ...options,
  });

export const useFavoriteDealerPromotionsQuery = (options?: QueryOverrides<LSMarketingAction[]>) =>
  useQuery({
    queryKey: [...getLSClientInfoQueryKey(), 'favoriteDealer', 'promotions'],
    queryFn: async () => readList(await GarageApi.v1DealerGetMarketingActionsGet()),
    staleTime: PROMOTIONS_STAY_FRESH,
    ...options,
  });

/** Sets the personal dealer. If the dealer system rejects it, the error contains its message. */
export function useChangeDealerMutation(
  options?: Omit<UseMutationOptions<void, Error, number>, 'mutationFn'>,
) {
  const client = useQueryClient();
  return useMutation({
    ...options,
    mutationFn: async (dealerPointId: number) => {
      const { data } = await GarageApi.v1DealerChangeDealerPut(dealerPointId).catch((failure: unknown) => {
        // No response: the dealer may have changed, so read it again. Bookings go to the dealer that is saved there.
        if (hasNoResponse(failure)) void refreshQueries(client, [getLSClientInfoQueryKey()]);
        throw failure;
      });
      if (data?.ErrorInfo) throw new Refusal(data.ErrorInfo);
      await refreshQueries(client, [getLSClientInfoQueryKey()]);
    },
  });
}
