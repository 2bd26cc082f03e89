import { useCallback } from 'react';

import { useWayBack } from '@/navigation/useWayBack';

/** For screens above the tabs: gives the function that goes back to the feed and filters it by a hashtag. */
export function useOpenHashtag() {
  const { returnTo } = useWayBack();
  return useCallback((filterHashtag: string) => returnTo('Community', { filterHashtag }), [returnTo]);
}
