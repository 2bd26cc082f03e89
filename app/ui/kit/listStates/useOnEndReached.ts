import { useCallback } from 'react';

/** For a list's `onEndReached`: asks for the next page only when there is one. */
export const useOnEndReached = (loadMore: () => unknown, canLoadMore: boolean | undefined) =>
  useCallback(() => {
    if (canLoadMore) loadMore();
  }, [canLoadMore, loadMore]);
