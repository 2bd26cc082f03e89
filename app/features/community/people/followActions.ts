import { useQueryClient } from '@tanstack/react-query';

import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { getFailureText } from '@/services/errors/getFailureText';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { getFollowerRemovalPatches, getFollowingPatches, showAhead } from '../cache/peoplePatches';
import {
  useCommunityProfileAddFollowingMutation,
  useCommunityProfileRemoveFollowerMutation,
  useCommunityProfileRemoveFollowingMutation,
} from '../memberQueries';
import { getUserPostsBaseQueryKey } from '../postQueries';
import { getAllPostsQueryKeys } from '../searchQueries';

function useTellFailure() {
  const showError = useErrorToast();
  return (failure: unknown) => {
    aLogger.debugError(failure);
    showError(getFailureText(failure));
  };
}

/** Gives the function that follows a member, or stops to; counts and lists change at once. */
export function useChangeFollowing() {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const follow = useCommunityProfileAddFollowingMutation();
  const unfollow = useCommunityProfileRemoveFollowingMutation();

  return (followId: string, isFollow: boolean): void => {
    void trackAnalyticsEvent(isFollow ? AnalyticsCommunityEnum.Follow : AnalyticsCommunityEnum.Unfollow);
    const { mutateAsync: send } = isFollow ? follow : unfollow;
    showAhead(client, getFollowingPatches(followId, isFollow), () => send({ followId })).then(
      // Each post tells whether its author is followed.
      () => refreshQueries(client, [getUserPostsBaseQueryKey(followId), ...getAllPostsQueryKeys()]),
      tellFailure,
    );
  };
}

export function useUnfollow() {
  const changeFollowing = useChangeFollowing();
  return { handleRemoveFollowing: (followId: string) => changeFollowing(followId, false) };
}

export function useRemoveFollower() {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const { mutateAsync: remove } = useCommunityProfileRemoveFollowerMutation();

  const handleRemoveFollower = (followerId: string): void => {
    void trackAnalyticsEvent(AnalyticsCommunityEnum.RemoveFollower);
    showAhead(client, getFollowerRemovalPatches(followerId), () => remove({ followerId })).catch(tellFailure);
  };
  return { handleRemoveFollower };
}
