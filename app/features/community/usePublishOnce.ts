import { useRef } from 'react';

import type { CommunityPostProfileResponse } from '@/api/community/postRecords';
import { isClearRefusal } from '@/services/query/makeOnce';
import { readDate } from '@/services/utils/dates';

import { fetchNewestPosts } from './postQueries';
import { useMyCommunityProfileQuery } from './profileQueries';

/** The phone's clock may be so much ahead of the service's. */
const CLOCK_TOLERANCE = 10 * 60_000;

interface Publication {
  publish: () => Promise<unknown>;
  /** What the user has published in the same words, lately or long ago. */
  findSame: () => Promise<readonly { createdAt: string }[]>;
}

/**
 * Gives the function that publishes what the user has written. An answer may get lost though its request has arrived,
 * so it is looked for before the user is told of a failure, and again before the next attempt.
 */
export function usePublishOnce() {
  const doubtedSince = useRef<number>(undefined);
  return async ({ publish, findSame }: Publication): Promise<void> => {
    const since = doubtedSince.current ?? Date.now();
    const hasArrived = async () =>
      (await findSame()).some(({ createdAt }) => Number(readDate(createdAt)) > since - CLOCK_TOLERANCE);

    if (!doubtedSince.current || !(await hasArrived())) {
      try {
        await publish();
      } catch (failure) {
        doubtedSince.current = isClearRefusal(failure) ? undefined : since;
        if (!doubtedSince.current || !(await hasArrived().catch(() => false))) throw failure;
      }
    }
    doubtedSince.current = undefined;
  };
}

/** The same for posts and reposts, of which one's own are listed in one place. */
export function usePostOnce() {
  const myId = useMyCommunityProfileQuery().data?.id;
  const publishOnce = usePublishOnce();
  return (publish: () => Promise<unknown>, isSame: (post: CommunityPostProfileResponse) => boolean) =>
    publishOnce({
      publish,
      findSame: async () => (myId ? await fetchNewestPosts(myId) : []).filter(isSame),
    });
}
