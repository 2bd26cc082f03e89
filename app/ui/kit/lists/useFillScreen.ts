import { useEffect, useState } from 'react';

import { useLayout } from '../layout/useLayout';

/**
 * Props for a paged list. A list that is too short to scroll never calls `onEndReached`, so this loads pages until it
 * can scroll. `loadMore` must do nothing while a page is loading, after an error, and when there are no more pages.
 */
export function useFillScreen(loadMore: () => void) {
  const { height, onLayout } = useLayout();
  const [contentHeight, setContentHeight] = useState(Infinity);
  useEffect(() => {
    if (height > 0 && contentHeight < height + 1) loadMore();
  });
  return { onLayout, onContentSizeChange: (_width: number, length: number) => setContentHeight(length) };
}
