/** With `ms` 0, resolves after the tasks that are already in the queue. */
export const wait = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));
