import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { whileOnline } from '@/services/query/whileOnline';
import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';

export function useRefreshControl() {
  const queryClient = useQueryClient();
  const [isRefetching, setIsRefetching] = useState(false);

  /**
   * Returns a function that refetches the queries with these keys, or all queries. It resolves when the active
   * queries have finished or the device is offline.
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
