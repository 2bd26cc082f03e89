import { isAvailableAsync, requestReview } from 'expo-store-review';

import type { IsStoreReviewAvailable, RequestStoreReview } from './types';

export const isStoreReviewAvailable: IsStoreReviewAvailable = () => isAvailableAsync().catch(() => false);

export const requestStoreReview: RequestStoreReview = () => requestReview();
