import { useCallback } from 'react';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';

/** For screens above the tabs: gives the function that goes back to the feed and filters it by a hashtag. */
export function useOpenHashtag() {
  const { returnTo } = useSafeNavigation();
  return useCallback((filterHashtag: string) => returnTo('Community', { filterHashtag }), [returnTo]);
}
