import { useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useCarsMainBrandName } from '@/features/cars/useCarsMainBrandName';
import { useRouteResult } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';

import { useCommunityTagsQuery } from '../postQueries';
import type { CommunityTabParams } from '../routeParams';
import { addBrandTags, type FeedFilter, pressChip } from './feedFilter';

export function useFeedFilter() {
  const { isAuth } = useAuth();
  const { data: tags } = useCommunityTagsQuery();
  const brand = useCarsMainBrandName();
  const params = useRoute().params as CommunityTabParams;
  const [filter, setFilter] = useState<FeedFilter>(() =>
    addBrandTags({ tagIds: [], isLiked: false, hashtag: params?.filterHashtag }, tags, brand),
  );

  // Add the brand tag only when the tags or the brand change: the user may have removed it.
  const [seen, setSeen] = useState({ tags, brand });
  if (seen.tags !== tags || seen.brand !== brand) {
    setSeen({ tags, brand });
    setFilter(addBrandTags(filter, tags, brand));
  }
  // Sign-out: guests have no "liked" chip to switch this filter off.
  if (filter.isLiked && !isAuth) setFilter({ ...filter, isLiked: false });

  const selectHashtag = useCallback((hashtag: string) => setFilter((last) => ({ ...last, hashtag })), []);
  const toggleChip = useCallback(
    (value: string, wasActive: boolean) => setFilter((last) => pressChip(last, value, wasActive)),
    [],
  );
  useRouteResult('Community', 'filterHashtag', selectHashtag);

  return { filter, tags, selectHashtag, toggleChip };
}
