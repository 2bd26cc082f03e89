/*
 * Lists dealers in the shape of the external dealer directory, with optional filters by point
 * code, id and brand. Filters that are absent or empty are skipped, and those given must all
 * match.
 */
import { ExternalDealersApi } from '@/api/users/ExternalDealersApi';

import type { Dealer } from '../../../data/dealers';
import { handlersFor } from '../../routing/handler';

const DAYS = 7;

/**
 * Hours of 09:00-20:00 give the same begin and end for all seven days. With daysOff holding 6,
 * only the last entry is marked as a day off, and it still carries the hours.
 */
function listWorkTime({ workingHours, daysOff }: Dealer) {
  const [begin, end] = workingHours.split('-');
  return Array.from({ length: DAYS }, (_, day) => ({
    begin,
    end,
    is_day_off: daysOff.includes(day) ? '1' : '0',
  }));
}

export const handlers = handlersFor(ExternalDealersApi, {
  externalDealerControllerFindAllExternalDealers: ({ world, query }) => {
    // Query values are text, so numeric ids are turned into strings before comparison.
    const [code, id, brand] = ['externalId', 'id', 'brandId'].map((key) => query.get(`filter[${key}]`));
    return world.dealers
      .filter(
        (dealer) =>
          (!code || String(dealer.pointId) === code) &&
          (!id || dealer.id === id) &&
          (!brand || dealer.brandIds.some((brandId) => String(brandId) === brand)),
      )
      .map((dealer) => ({
        id: dealer.id,
        code: String(dealer.pointId),
        name: dealer.name,
        marketingName: dealer.name,
        address: dealer.address,
        ...(!dealer.isOffMap && { lat: dealer.latitude, lng: dealer.longitude }),
        brands: dealer.brandIds.map((brandId) => ({ name: String(brandId) })),
        phone: dealer.phone,
        email: `point${dealer.pointId}@example.com`,
        website: `https://point${dealer.pointId}.example`,
        workTime: listWorkTime(dealer),
      }));
  },
});
