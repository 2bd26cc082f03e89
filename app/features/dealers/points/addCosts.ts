import type { LSDealerPoint } from '@/api/garage/dealerRecords';
import type { DealerPointCosts } from '@/features/maintenance/calculator/queries';
import { formattedPrice } from '@/services/utils/numberFormats';

import type { DealerMapPoint, PricedDealerPoint } from './DealerMapPoint';

/** The points that name a price, a price of 0 included. */
export const addCosts = (
  points: readonly DealerMapPoint<LSDealerPoint>[] = [],
  costs: DealerPointCosts = {},
): PricedDealerPoint[] =>
  points.flatMap(({ point, data }) => {
    const price = costs[data.DealerPointId];
    return price === undefined ? [] : { point, data: { ...data, cost: formattedPrice(price) } };
  });
