import type { RouteId } from '@/navigation/routeId';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { useUserPostsQuery } from '../../postQueries';
import { useListStart } from '../../useListStart';

/** Excludes posts newer than the last refresh, which would shift the pages. */
export function useProfilePosts(memberId?: RouteId) {
  const { startTime, restart } = useListStart();
  const posts = usePagedList(useUserPostsQuery(memberId, startTime));
  return { posts, refreshFeedStartDateTime: restart };
}
