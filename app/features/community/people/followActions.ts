import { useQueryClient } from '@tanstack/react-query';

import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { getFailureText } from '@/services/errors/requestErrorText';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { showFollowerRemoved, showFollowing } from '../cache/peoplePatches';
import {
  useCommunityProfileAddFollowingMutation,
  useCommunityProfileRemoveFollowerMutation,
  useCommunityProfileRemoveFollowingMutation,
} from '../memberQueries';
import { getPostsListQueryKey } from '../postQueries';

/** What was shown as done is taken back, and the user is told why. */
function useTakeBack() {
  const showError = useErrorToast();
  return (undo: () => void) => (failure: unknown) => {
    aLogger.debugError(failure);
    undo();
    showError(getFailureText(failure));
  };
}

/** Gives the function that follows a member, or stops to; counts and lists change at once. */
export function useChangeFollowing() {
  const client = useQueryClient();
  const takeBack = useTakeBack();
  const follow = useCommunityProfileAddFollowingMutation();
  const unfollow = useCommunityProfileRemoveFollowingMutation();

  return (followId: string, isFollow: boolean): void => {
    const undo = showFollowing(client, followId, isFollow);
    void trackAnalyticsEvent(isFollow ? AnalyticsCommunityEnum.Follow : AnalyticsCommunityEnum.Unfollow);
    (isFollow ? follow : unfollow)
      .mutateAsync({ followId })
      .then(() => refreshQueries(client, [getPostsListQueryKey()]), takeBack(undo));
  };
}

export function useUnfollow() {
  const changeFollowing = useChangeFollowing();
  return { handleRemoveFollowing: (followId: string) => changeFollowing(followId, false) };
}

export function useRemoveFollower() {
  const client = useQueryClient();
  const takeBack = useTakeBack();
  const { mutateAsync: remove } = useCommunityProfileRemoveFollowerMutation();

  const handleRemoveFollower = (followerId: string): void => {
    const undo = showFollowerRemoved(client, followerId);
    void trackAnalyticsEvent(AnalyticsCommunityEnum.RemoveFollower);
    remove({ followerId }).catch(takeBack(undo));
  };
  return { handleRemoveFollower };
}
