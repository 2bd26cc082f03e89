import { onlineManager } from '@tanstack/react-query';
import { formatISO } from 'date-fns/formatISO';
import { useCallback, useState } from 'react';

/** Start time of a paged list. Later posts are excluded, as they would shift the pages. */
export function useListStart() {
  const [startTime, setStartTime] = useState(() => formatISO(Date.now()));
  /** Does nothing offline: a new start time is a new query, and the loaded posts would disappear. */
  const restart = useCallback(() => {
    // One second later, because the format drops milliseconds and would exclude a post created just now.
    if (onlineManager.isOnline()) setStartTime(formatISO(Date.now() + 1000));
  }, []);
  return { startTime, restart };
}
