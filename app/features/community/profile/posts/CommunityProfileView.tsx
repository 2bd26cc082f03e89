/*
 * Shows the view tabs above a pager that holds both layouts of the same posts. The selected view
 * is one state: a press on a tab and a swipe in the pager both go to handleChangeSection, and the
 * new state then moves the tab underline and the pager. Both lists get the same posts.listProps,
 * so they show the same loaded posts.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { CommunityPostProfileResponse } from '@/api/community/postRecords';
import type { CommunityUserSummary } from '@/api/community/userRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import type { PagedList } from '@/ui/kit/requests/usePagedList';

import { CommunityProfileCard } from './CommunityProfileCard';
import { CommunityScrollViewTabs } from './CommunityScrollViewTabs';
import { CommunityViewTabs } from './CommunityViewTabs';
import { ProfilePostImage } from './ProfilePostImage';
import { ViewsEnum } from './ViewsEnum';
import { usePostOnLinkPress } from '../../links/usePostOnLinkPress';
import { useOpenHashtag } from '../../post/useOpenHashtag';

const VIEW_KEY = GeneralStorageKeysEnum.COMMUNITY_PROFILE_VIEW;

/**
 * Anything but the number of Rows gives Cards, for example when nothing is stored yet. An unknown
 * number would otherwise select a page that does not exist.
 */
const readView = () =>
  storage.general.getNumber(VIEW_KEY) === ViewsEnum.Rows ? ViewsEnum.Rows : ViewsEnum.Cards;

interface CommunityProfileViewProps {
  userProfile?: Pick<CommunityUserSummary, 'id' | 'role'>;
  myProfileId?: string;
  posts: PagedList<CommunityPostProfileResponse>;
  refresh: () => void;
}

/** Shows posts as a grid or a list. The chosen view is stored and used for all profiles. */
export function CommunityProfileView({
  userProfile,
  myProfileId,
  posts,
  refresh,
}: CommunityProfileViewProps) {
  // readView is passed, not called, so storage is read once per mount. A profile that is already
  // open keeps its view when another one stores a new choice.
  const [view, setView] = useState<ViewsEnum>(readView);
  const { paddingBottom, paddingBottomHorizontal } = useSafeAreaStyles();
  const navigation = useAppNavigation();
  const openLink = usePostOnLinkPress(userProfile?.role);
  const showHashtag = useOpenHashtag();
  // Kept stable for the memoized cards. Unlike navigate, push adds a new screen even if a post is
  // already open.
  const openPost = useCallback((id: string) => navigation.push('CommunityPostDetail', { id }), [navigation]);

  const handleChangeSection = (section: ViewsEnum) => {
    setView(section);
    storage.general.set(VIEW_KEY, section);
  };
  // The first check matters while both ids are undefined: comparing them alone would give true and
  // show the pins to a visitor.
  const isMyPost = !!myProfileId && myProfileId === userProfile?.id;
  const listProps = { ...posts.listProps, refreshControl: <CustomRefreshControl onRefresh={refresh} /> };

  // The order of the two lists must follow ViewsEnum, as the pager goes by child index: the grid
  // of tiles is page 0 (Cards), and the list of CommunityProfileCard is page 1 (Rows).
  return (
    <>
      <CommunityViewTabs
        activeSection={view}
        style={sharedLayoutStyles.mv8}
        onChangeSection={handleChangeSection}
      />
      <CommunityScrollViewTabs
        testID="PROFILE_POSTS"
        activeSection={view}
        bounces={false}
        onChangeSection={handleChangeSection}
      >
        <FlatList
          {...listProps}
          numColumns={3}
          onEndReachedThreshold={0.3}
          columnWrapperStyle={styles.grid}
          contentContainerStyle={[styles.grid, sharedLayoutStyles.pt16, paddingBottom]}
          renderItem={({ item }) => <ProfilePostImage post={item} isMyPost={isMyPost} />}
        />
        <FlatList
          {...listProps}
          onEndReachedThreshold={0.6}
          contentContainerStyle={[sharedLayoutStyles.gap12, sharedLayoutStyles.pt16, paddingBottomHorizontal]}
          renderItem={({ item }) => (
            <CommunityProfileCard
              data={item}
              isMyPost={isMyPost}
              onPress={openPost}
              onLinkPress={openLink}
              onHashtagPress={showHashtag}
            />
          )}
        />
      </CommunityScrollViewTabs>
    </>
  );
}

/**
 * Used between columns and between rows. The tile width in ProfilePostImage allows for these gaps,
 * so both have to change together.
 */
const styles = StyleSheet.create({ grid: { gap: 1 } });
