import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { CommunityProfileResponseStatusEnum } from '@/api/community/enumerations';
import type { CommunityPostResponse } from '@/api/community/postRecords';
import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import { UserProfileTopBar } from '@/features/profile/UserProfileTopBar';
import { useRouteResult } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useScrollToTop } from '@/ui/kit/lists/useScrollToTop';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { CommunityFeedVideoProvider } from '../activeVideo/CommunityFeedVideoProvider';
import { FeedList } from '../activeVideo/FeedList';
import { CommunityFeedHeader } from '../feed/CommunityFeedHeader';
import { SCROLL_TO_TOP_BUTTON_END_OFFSET, ScrollToTopButton } from '../feed/ScrollToTopButton';
import { useFeed } from '../feed/useFeed';
import { useFeedFilter } from '../feed/useFeedFilter';
import { FeedPost, getPostLayout } from '../post/FeedPost';
import { getStatusText } from '../profile/getStatusText';
import { useMyCommunityProfileQuery } from '../profileQueries';

const { Active } = CommunityProfileResponseStatusEnum;

// The index makes keys unique: an advertised post appears several times in the feed.
const getRowKey = ({ id }: CommunityPostResponse, index: number) => `${id} ${index}`;
// By default FlashList keeps the scroll position when items are added on top: new posts would stay out of view.
const maintainVisibleContentPosition = { disabled: true };

export function CommunityFeedScreen() {
  const { profile: texts } = useLocale().translations.community;
  const { noEffects } = useAppTheme();
  const { isAuth } = useAuth();
  const { data: me, refetch: refetchMe } = useMyCommunityProfileQuery();
  useRefetchOnScreenFocus(refetchMe, !isAuth);
  const { filter, tags, selectHashtag, toggleChip } = useFeedFilter();
  const { posts, isFirstLoad, isRestarting, restart } = useFeed(filter);

  const { list, attach, scrollToTop } = useScrollToTop<CommunityPostResponse>();
  const scrollOffset = useSharedValue(0);
  useRouteResult('Community', 'isScrollToTop', scrollToTop);
  useEffect(() => {
    if (filter.hashtag) scrollToTop();
  }, [filter.hashtag, scrollToTop]);

  const renderPost = useCallback(
    ({ item }: { item: CommunityPostResponse }) => <FeedPost post={item} onHashtagPress={selectHashtag} />,
    [selectHashtag],
  );

  const hasHeader = !isFirstLoad && (!me || me.status === Active);
  const statusText = getStatusText(me?.status);
  const empty = (
    <Empty
      icon={statusText ? undefined : IconEnum.Sadface}
      text={statusText ?? texts.publicationsEmpty}
      textColorVariant="SecondaryText"
      containerStyle={styles.notice}
    />
  );

  return (
    <CommunityFeedVideoProvider>
      <FullScreenBackLayout
        isBackgroundStaticImage
        testID="COMMUNITY_SCREEN"
        renderTopBar={
          <UserProfileTopBar isCommunity storiesPosition={StoriesResponsePositionEnum.CommunityHeader} />
        }
      >
        <FeedList
          ref={attach}
          testID="POST_FEED"
          data={posts.items}
          keyExtractor={getRowKey}
          getItemType={getPostLayout}
          renderItem={renderPost}
          maintainVisibleContentPosition={maintainVisibleContentPosition}
          contentContainerStyle={noEffects ? sharedLayoutStyles.contentAboveTabBar : styles.belowEffects}
          ListHeaderComponent={
            hasHeader ? <CommunityFeedHeader filter={filter} tags={tags} onTagPress={toggleChip} /> : null
          }
          ListEmptyComponent={
            <QueryView
              query={posts}
              loading={<Empty isLoading containerStyle={styles.notice} />}
              empty={empty}
              failureStyle={styles.notice}
            />
          }
          ListFooterComponent={posts.listProps.ListFooterComponent}
          refreshControl={<CustomRefreshControl refreshing={isRestarting} onRefresh={restart} />}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) =>
            scrollOffset.set(Math.min(nativeEvent.contentOffset.y, SCROLL_TO_TOP_BUTTON_END_OFFSET))
          }
          onEndReachedThreshold={0.8}
          onEndReached={posts.loadMore}
        />
        <ScrollToTopButton
          scrollOffset={scrollOffset}
          listRef={list}
          containerStyle={styles.toTop}
          onPress={restart}
        />
      </FullScreenBackLayout>
    </CommunityFeedVideoProvider>
  );
}

const styles = StyleSheet.create({
  belowEffects: { ...sharedLayoutStyles.contentAboveTabBar, paddingTop: 16 },
  notice: { minHeight: 360, paddingHorizontal: 24 },
  toTop: { position: 'absolute', right: 16, bottom: 16 },
});
