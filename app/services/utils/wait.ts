/** Completes after `ms`; with 0, once the work that is queued already has been done. */
export const wait = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));
