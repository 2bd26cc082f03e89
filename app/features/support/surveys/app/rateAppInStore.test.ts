/*
 * Checks when a store review is requested and that a store failure does not reach the caller. The
 * platform module is mocked, so each case sets its own availability.
 */
import { isStoreReviewAvailable, requestStoreReview } from '@/platform/storeReview';

import { rateAppInStore } from './rateAppInStore';

jest.mock('@/platform/storeReview', () => ({
  isStoreReviewAvailable: jest.fn(),
  requestStoreReview: jest.fn(),
}));

jest.mock('@/services/logger/aLogger');

// Clears call counts and mocked results, so the expected number of calls starts from 0 in each
// case.
beforeEach(() => jest.resetAllMocks());

// The pair 10 and 8 still passes while 10 and 7 does not, which pins the boundary. Good grades
// alone are not enough if the store is unavailable.
it.each([
  [[], true, 0],
  [[10, 8], true, 1],
  [[10, 7], true, 0],
  [[10, 10], false, 0],
])(
  'for grades %j and store available: %s, opens the review dialog %i times',
  async (grades, isAvailable, requests) => {
    jest.mocked(isStoreReviewAvailable).mockResolvedValue(isAvailable);
    await rateAppInStore(grades);
    expect(requestStoreReview).toHaveBeenCalledTimes(requests);
  },
);

it('does not reject if the store fails', async () => {
  jest.mocked(isStoreReviewAvailable).mockResolvedValue(true);
  jest.mocked(requestStoreReview).mockRejectedValue(new Error('No store'));
  await expect(rateAppInStore([10])).resolves.toBeUndefined();
});
