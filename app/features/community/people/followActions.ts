import { useQueryClient } from '@tanstack/react-query';

import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { getFailureText } from '@/services/errors/getFailureText';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { getFollowerRemovalPatches, getFollowingPatches, runOptimistically } from '../cache/peoplePatches';
import {
  useCommunityProfileAddFollowingMutation,
  useCommunityProfileRemoveFollowerMutation,
  useCommunityProfileRemoveFollowingMutation,
} from '../memberQueries';
import { getUserPostsBaseQueryKey } from '../postQueries';
import { getAllPostsQueryKeys } from '../searchQueries';

function useFailureToast() {
  const showError = useErrorToast();
  return (failure: unknown) => {
    aLogger.debugError(failure);
    showError(getFailureText(failure));
  };
}

/** Returns a function that follows or unfollows a member with an optimistic update. */
export function useChangeFollowing() {
  const client = useQueryClient();
  const showFailure = useFailureToast();
  const follow = useCommunityProfileAddFollowingMutation();
  const unfollow = useCommunityProfileRemoveFollowingMutation();

  return (followId: string, isFollow: boolean): void => {
    void trackAnalyticsEvent(isFollow ? AnalyticsCommunityEnum.Follow : AnalyticsCommunityEnum.Unfollow);
    const { mutateAsync: send } = isFollow ? follow : unfollow;
    runOptimistically(client, getFollowingPatches(followId, isFollow), () => send({ followId })).then(
      // Posts contain `isFollow` of their author.
      () => refreshQueries(client, [getUserPostsBaseQueryKey(followId), ...getAllPostsQueryKeys()]),
      showFailure,
    );
  };
}

export function useUnfollow() {
  const changeFollowing = useChangeFollowing();
  return { handleRemoveFollowing: (followId: string) => changeFollowing(followId, false) };
}

export function useRemoveFollower() {
  const client = useQueryClient();
  const showFailure = useFailureToast();
  const { mutateAsync: remove } = useCommunityProfileRemoveFollowerMutation();

  const handleRemoveFollower = (followerId: string): void => {
    void trackAnalyticsEvent(AnalyticsCommunityEnum.RemoveFollower);
    runOptimistically(client, getFollowerRemovalPatches(followerId), () => remove({ followerId })).catch(
      showFailure,
    );
  };
  return { handleRemoveFollower };
}
