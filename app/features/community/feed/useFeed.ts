import { useFocusEffect } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import { useThrottle } from '@/ui/kit/listStates/useThrottle';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { usePostsListInfinityQuery } from '../postQueries';
import { useListStart } from '../useListStart';
import type { FeedChoice } from './feedFilter';

const { NEED_TO_REFRESH_FEED } = GeneralStorageKeysEnum;
const REFETCH_PAUSE = 60_000;

const hasUserPublished = () => !!storage.general.getBoolean(NEED_TO_REFRESH_FEED);

/** The pages of the feed up to a moment, which only `restart` and the user's own new post move on. */
export function useFeed({ tagIds, isLiked, hashtag }: FeedChoice) {
  const navigation = useAppNavigation();
  const { startTime, restart } = useListStart();
  const query = usePostsListInfinityQuery({
    filterTagIds: tagIds,
    filterIsLike: isLiked,
    filterHashtags: hashtag ? [hashtag] : [],
    feedStartDateTime: startTime,
  });
  const posts = usePagedList(query);

  const refetchAtTimes = useThrottle(
    () => {
      if (!query.isLoading) void query.refetch({ cancelRefetch: false });
    },
    { wait: REFETCH_PAUSE, deps: [query.isLoading] },
  );
  useRefetchOnScreenFocus(() => hasUserPublished() || refetchAtTimes());

  const { isFetching, isFetchingNextPage } = query;
  const showOwnPost = useCallback(() => {
    if (!hasUserPublished() || !navigation.isFocused() || !onlineManager.isOnline()) return;
    storage.general.delete(NEED_TO_REFRESH_FEED);
    restart();
  }, [navigation, restart]);
  useFocusEffect(showOwnPost);
  // A post that arrives after its composer was left has the feed fetched again.
  useEffect(showOwnPost, [showOwnPost, isFetching]);

  useEffect(() => {
    if (isFetchingNextPage) void trackAnalyticsEvent(AnalyticsCommunityEnum.LoadMoreFeed);
  }, [isFetchingNextPage]);

  // Without a network the posts of the filter before would pass for those of the new one.
  const isHeldBack = query.isPlaceholderData && query.isPaused;
  return {
    posts: isHeldBack ? { ...posts, data: undefined, items: [] } : posts,
    isFirstLoad: query.isLoading,
    /** The posts on screen are about to give way to those of another filter or moment. */
    isRestarting: query.isPlaceholderData && query.isFetching,
    restart,
  };
}
