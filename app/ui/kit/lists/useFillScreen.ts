import { useEffect, useState } from 'react';

import { useLayout } from '../layout/useLayout';

/**
 * For the props of a paged list. One that cannot be scrolled does not report its end, so this asks for pages
 * until it can be. `loadMore` must do nothing while a page loads, has failed or there is none.
 */
export function useFillScreen(loadMore: () => void) {
  const { height, onLayout } = useLayout();
  const [contentHeight, setContentHeight] = useState(Infinity);
  useEffect(() => {
    if (height > 0 && contentHeight < height + 1) loadMore();
  });
  return { onLayout, onContentSizeChange: (_width: number, length: number) => setContentHeight(length) };
}
