import type { RouteId } from '@/navigation/routeId';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { useUserPostsQuery } from '../../postQueries';
import { useListStart } from '../../useListStart';

/** A member's posts as of the screen's opening; a refresh starts a new list. */
export function useProfilePosts(memberId?: RouteId) {
  const { startTime, restart } = useListStart();
  const posts = usePagedList(useUserPostsQuery(memberId, startTime));
  return { posts, refreshFeedStartDateTime: restart };
}
