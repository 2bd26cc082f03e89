import { useCallback } from 'react';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';

/** Returns a function that goes back to the feed and filters it by the hashtag. */
export function useOpenHashtag() {
  const { returnTo } = useSafeNavigation();
  return useCallback((filterHashtag: string) => returnTo('Community', { filterHashtag }), [returnTo]);
}
