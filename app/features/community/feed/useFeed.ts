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
import type { FeedFilter } from './feedFilter';

const { NEED_TO_REFRESH_FEED } = GeneralStorageKeysEnum;
const MIN_REFETCH_INTERVAL_MS = 60_000;

const hasUserPublished = () => !!storage.general.getBoolean(NEED_TO_REFRESH_FEED);

/** The feed up to a start time. `restart` and a new post of the user move that time to now. */
export function useFeed({ tagIds, isLiked, hashtag }: FeedFilter) {
  const navigation = useAppNavigation();
  const { startTime, restart } = useListStart();
  const query = usePostsListInfinityQuery({
    filterTagIds: tagIds,
    filterIsLike: isLiked,
    filterHashtags: hashtag ? [hashtag] : [],
    feedStartDateTime: startTime,
  });
  const posts = usePagedList(query);

  const refetchThrottled = useThrottle(
    () => {
      if (!query.isLoading) void query.refetch({ cancelRefetch: false });
    },
    { wait: MIN_REFETCH_INTERVAL_MS, deps: [query.isLoading] },
  );
  useRefetchOnScreenFocus(() => hasUserPublished() || refetchThrottled());

  const { isFetching, isFetchingNextPage } = query;
  const restartAfterPublishing = useCallback(() => {
    if (!hasUserPublished() || !navigation.isFocused() || !onlineManager.isOnline()) return;
    storage.general.delete(NEED_TO_REFRESH_FEED);
    restart();
  }, [navigation, restart]);
  useFocusEffect(restartAfterPublishing);
  // A slow publication can finish after the feed got the focus. It then refetches the feed, which changes
  // `isFetching`.
  useEffect(restartAfterPublishing, [restartAfterPublishing, isFetching]);

  useEffect(() => {
    if (isFetchingNextPage) void trackAnalyticsEvent(AnalyticsCommunityEnum.LoadMoreFeed);
  }, [isFetchingNextPage]);

  // Offline, the placeholder data of the previous filter would look like the result of the new one.
  const isPreviousFilterOffline = query.isPlaceholderData && query.isPaused;
  return {
    posts: isPreviousFilterOffline ? { ...posts, data: undefined, items: [] } : posts,
    isFirstLoad: query.isLoading,
    /** The list still shows the posts of the previous filter or start time. */
    isRestarting: query.isPlaceholderData && query.isFetching,
    restart,
  };
}
