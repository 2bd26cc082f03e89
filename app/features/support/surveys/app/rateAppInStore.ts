import { isStoreReviewAvailable, requestStoreReview } from '@/platform/storeReview';
import { MAX_VALUE_SLIDER } from '@/services/constants/limits';
import { aLogger } from '@/services/logger/aLogger';
import { getPositiveGradesSlider } from '@/services/utils/values';

/** From this grade on the user counts as content. */
export const HIGH_GRADE = 0.9 * MAX_VALUE_SLIDER;

/** Asks the store for its review dialog after high grades. Never fails: the user did not ask for it. */
export async function rateAppInStore(grades: readonly number[]): Promise<void> {
  try {
    if ((await isStoreReviewAvailable()) && getPositiveGradesSlider(grades, HIGH_GRADE))
      await requestStoreReview();
  } catch (failure) {
    aLogger.debugError(failure);
  }
}
