import { onlineManager } from '@tanstack/react-query';

/**
 * For a mutation that may wait for the network. With `networkMode: 'online'`, React Query would resume the paused
 * queries of all screens only after that mutation has ended.
 */
export function untilOnline(): Promise<void> {
  return new Promise((resolve) => {
    if (onlineManager.isOnline()) return resolve();
    const unsubscribe = onlineManager.subscribe((isOnline) => {
      if (!isOnline) return;
      unsubscribe();
      resolve();
    });
  });
}
