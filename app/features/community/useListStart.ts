import { onlineManager } from '@tanstack/react-query';
import { formatISO } from 'date-fns/formatISO';
import { useCallback, useState } from 'react';

/** The moment up to which a list shows posts: later ones would shift its pages. */
export function useListStart() {
  const [startTime, setStartTime] = useState(() => formatISO(Date.now()));
  /** Does nothing without a network, as it would only take the posts off the screen. */
  const restart = useCallback(() => {
    // The time has whole seconds, so "now" would leave out a post of this very second.
    if (onlineManager.isOnline()) setStartTime(formatISO(Date.now() + 1000));
  }, []);
  return { startTime, restart };
}
