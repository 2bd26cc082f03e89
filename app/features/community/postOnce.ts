import type { QueryClient } from '@tanstack/react-query';

import type { CommunityPostProfileResponse } from '@/api/community/postRecords';
import { makeListed } from '@/services/query/makeListed';

import { fetchNewestPosts } from './postQueries';
import { fetchCommunityProfile, myCommunityProfileQuery } from './profileQueries';

/** Publishes a post or a repost, of which one's own are listed in one place; once also when an answer is lost. */
export const postOnce = (
  client: QueryClient,
  publish: () => Promise<unknown>,
  isSame: (post: CommunityPostProfileResponse) => boolean,
) =>
  makeListed<CommunityPostProfileResponse, unknown, null>({
    name: 'post',
    asked: null,
    list: async () => {
      const me = client.getQueryData(myCommunityProfileQuery.queryKey) ?? (await fetchCommunityProfile());
      return fetchNewestPosts(me.id);
    },
    getId: ({ id }) => id,
    adopt: (post) => isSame(post) || undefined,
    make: publish,
    isMade: () => true,
    canDoWithoutList: true,
  });
