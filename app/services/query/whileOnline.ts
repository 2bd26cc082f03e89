import { onlineManager } from '@tanstack/react-query';

/**
 * Waits for fetches of the cache only as long as there is a network: without one the cache holds them back
 * until it returns, which nobody should wait for.
 */
export function whileOnline(fetches: Promise<unknown>): Promise<void> {
  return new Promise((resolve, reject) => {
    if (!onlineManager.isOnline()) resolve();
    const unsubscribe = onlineManager.subscribe((isOnline) => {
      if (!isOnline) resolve();
    });
    fetches.finally(unsubscribe).then(() => resolve(), reject);
  });
}
