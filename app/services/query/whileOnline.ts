import { onlineManager } from '@tanstack/react-query';

/**
 * Resolves when the fetches end or the network is lost: offline, React Query pauses them, and the user should not wait
 * until the network is back.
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
