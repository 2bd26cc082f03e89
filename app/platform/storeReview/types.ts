export type IsStoreReviewAvailable = () => Promise<boolean>;

/** Asks the app store to show its review dialog. The store decides whether it appears. */
export type RequestStoreReview = () => Promise<void>;
