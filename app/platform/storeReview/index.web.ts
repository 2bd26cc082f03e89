import { UnavailableError } from '../UnavailableError';
import type { IsStoreReviewAvailable, RequestStoreReview } from './types';

export const isStoreReviewAvailable: IsStoreReviewAvailable = async () => false;

export const requestStoreReview: RequestStoreReview = async () => {
  throw new UnavailableError('The store review');
};
