import { formatISO } from 'date-fns/formatISO';
import { useState } from 'react';

import type { RouteId } from '@/navigation/routeId';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { useUserPostsQuery } from '../../postQueries';

/** A member's posts as of the screen's opening; a refresh starts a new list. */
export function useProfilePosts(memberId?: RouteId) {
  const [startTime, setStartTime] = useState(() => formatISO(Date.now()));
  const posts = usePagedList(useUserPostsQuery(memberId, startTime));
  return { posts, refreshFeedStartDateTime: () => setStartTime(formatISO(Date.now())) };
}
