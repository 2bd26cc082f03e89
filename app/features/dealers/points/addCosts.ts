/*
 * Joins dealer points with maintenance prices by `DealerPointId` and returns copies with a `cost`
 * text, leaving the input objects unchanged.
 */
import type { LSDealerPoint } from '@/api/garage/dealerRecords';
import type { DealerPointCosts } from '@/features/maintenance/calculator/queries';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { formattedPrice } from '@/services/utils/numberFormats';

import type { DealerMapPoint, PricedDealerPoint } from './DealerMapPoint';

/** Keeps the dealers that offer the maintenance. A dealer without a price accepts no booking. */
export const addCosts = (
  points: readonly DealerMapPoint<LSDealerPoint>[] = [],
  costs: DealerPointCosts = {},
): PricedDealerPoint[] =>
  points.flatMap(({ point, data }) => {
    // Undefined and 0 differ: with `{ 1: 0, 3: 1500 }`, dealer 2 is dropped, dealer 1 stays with
    // the `noPrice` text, and dealer 3 gets the formatted 1500.
    const price = costs[data.DealerPointId];
    return price === undefined
      ? []
      : {
          point,
          data: {
            ...data,
            cost: price ? formattedPrice(price) : localizedStrings.calculatorTO.dealerStep.noPrice,
          },
        };
  });
