import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { whileOnline } from '@/services/query/whileOnline';
import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';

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
