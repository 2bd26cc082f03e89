export type IsStoreReviewAvailable = () => Promise<boolean>;

/** Asks the store to show its review dialog; whether one appears is the store's decision. */
export type RequestStoreReview = () => Promise<void>;
