import { useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useCarsMainBrandName } from '@/features/cars/useCarsMainBrandName';
import { useRouteResult } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';

import { useCommunityTagsQuery } from '../postQueries';
import type { CommunityTabParams } from '../routeParams';
import { addBrandTags, type FeedChoice, pressChip } from './feedFilter';

/** The feed's filter, as the chips, the pressed hashtags and the brand of the user's cars set it. */
export function useFeedChoice() {
  const { isAuth } = useAuth();
  const { data: tags } = useCommunityTagsQuery();
  const brand = useCarsMainBrandName();
  const params = useRoute().params as CommunityTabParams;
  const [choice, setChoice] = useState<FeedChoice>(() =>
    addBrandTags({ tagIds: [], isLiked: false, hashtag: params?.filterHashtag }, tags, brand),
  );

  // Only when either is new: a brand tag that the user has taken off stays off.
  const [seen, setSeen] = useState({ tags, brand });
  if (seen.tags !== tags || seen.brand !== brand) {
    setSeen({ tags, brand });
    setChoice(addBrandTags(choice, tags, brand));
  }
  // A guest has no chip to take it off with.
  if (choice.isLiked && !isAuth) setChoice({ ...choice, isLiked: false });

  const selectHashtag = useCallback((hashtag: string) => setChoice((last) => ({ ...last, hashtag })), []);
  const toggleChip = useCallback(
    (value: string, wasActive: boolean) => setChoice((last) => pressChip(last, value, wasActive)),
    [],
  );
  useRouteResult('Community', 'filterHashtag', selectHashtag);

  return { choice, tags, selectHashtag, toggleChip };
}
