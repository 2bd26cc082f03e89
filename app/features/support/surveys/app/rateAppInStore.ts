import { isStoreReviewAvailable, requestStoreReview } from '@/platform/storeReview';
import { MAX_VALUE_SLIDER } from '@/services/constants/limits';
import { aLogger } from '@/services/logger/aLogger';
import { getPositiveGradesSlider } from '@/services/utils/values';

/** The lowest grade that counts as positive. */
export const HIGH_GRADE = 0.9 * MAX_VALUE_SLIDER;

/** Opens the store's review dialog after positive grades. Never rejects, because the user did not request it. */
export async function rateAppInStore(grades: readonly number[]): Promise<void> {
  try {
    if ((await isStoreReviewAvailable()) && getPositiveGradesSlider(grades, HIGH_GRADE))
      await requestStoreReview();
  } catch (failure) {
    aLogger.debugError(failure);
  }
}
