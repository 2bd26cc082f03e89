import { onlineManager, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';

/** Without a network the cache puts its next try off until there is one again, which nobody should wait for. */
function whileOnline(work: Promise<unknown>): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const unsubscribe = onlineManager.subscribe((isOnline) => {
      if (!isOnline) resolve(undefined);
    });
    work.finally(unsubscribe).then(resolve, reject);
  });
}

export function useRefreshControl() {
  const queryClient = useQueryClient();
  const [isRefetching, setIsRefetching] = useState(false);

  /**
   * Gives the action that reloads the server data under these keys, or all of it without any. It ends
   * when what the screens show is back, or the network gone.
   */
  const handleRefresh = (queryKeys?: readonly QueryKey[]) => async () => {
    triggerWithDefaultHapticFeedback();
    setIsRefetching(true);
    try {
      await whileOnline(
        queryKeys?.length
          ? Promise.all(queryKeys.map((queryKey) => queryClient.invalidateQueries({ queryKey })))
          : queryClient.invalidateQueries(),
      );
    } finally {
      setIsRefetching(false);
    }
  };

  return { isRefetching, handleRefresh, setIsRefetching };
}
