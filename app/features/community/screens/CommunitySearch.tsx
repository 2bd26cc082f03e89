/*
 * Searches posts and users by one text and shows the results on two pages placed side by side. The
 * input hands its text to `search`, which goes to both pages at once, so both stay mounted and a
 * change of tab doesn't rebuild their lists. `ResultPages` holds the page number and slides the
 * row under a clipping window.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { CommunityControllerFindFilterTypeEnum } from '@/api/community/enumerations';
import { screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { useSearchField } from '@/ui/kit/forms/useSearchField';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TabsWithAnimatedLine } from '@/ui/kit/tabs/TabsWithAnimatedLine';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CommunityFeedVideoProvider } from '../activeVideo/CommunityFeedVideoProvider';
import { useCommunityVideoControl } from '../activeVideo/useCommunityVideo';
import { CommunitySearchSection } from '../search/CommunitySearchSection';

const SEARCH_DEBOUNCE_MS = 500;
/**
 * The order is that of the pages, and the index of a scope is its page number. The tab labels in
 * `ResultPages` are listed separately and must keep the same order.
 */
const scopes = [CommunityControllerFindFilterTypeEnum.Post, CommunityControllerFindFilterTypeEnum.User];
/**
 * Gives 1 with the present order, so the screen opens on the users. The tabs and the `page` state
 * must both start from this value, or the marked tab and the visible page would differ.
 */
const FIRST_PAGE = scopes.indexOf(CommunityControllerFindFilterTypeEnum.User);

export function CommunitySearchScreen() {
  const { arvel } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const [search, setSearch] = useState('');
  const searchField = useSearchField(setSearch, SEARCH_DEBOUNCE_MS);

  return (
    <CommunityFeedVideoProvider>
      <FullScreenBackLayout
        useEffectsTheme={false}
        testID="COMMUNITY_SEARCH"
        contentContainerStyle={styles.page}
      >
        <SearchInput
          {...searchField}
          placeholder={arvel.search}
          style={altBackground}
          containerStyle={sharedLayoutStyles.marginHorizontal}
        />
        <ResultPages search={search} />
      </FullScreenBackLayout>
    </CommunityFeedVideoProvider>
  );
}

/** Pages change only by tabs: a swipe would conflict with the photo carousels in posts. */
function ResultPages({ search }: { search: string }) {
  const { community } = useLocale().translations;
  // This hook runs below `CommunityFeedVideoProvider`. In `CommunitySearchScreen`, which renders
  // the provider itself, it would run above it.
  const { setActiveVideoUri } = useCommunityVideoControl();
  const [page, setPage] = useState(FIRST_PAGE);
  // Each page is one screen wide. On a screen of 390, page 0 rests at 0 and page 1 at -390, and
  // `withTiming` animates between the two when `page` changes.
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(-page * screenWidth) }] }));

  const turnTo = (index: number) => {
    // Called without a uri, so that no video of the page being left remains the active one. Both
    // pages stay mounted, so unmounting can't do this.
    setActiveVideoUri();
    setPage(index);
  };

  return (
    <>
      <TabsWithAnimatedLine
        tabs={[community.posts, community.users]}
        initialActiveTab={FIRST_PAGE}
        containerStyle={styles.tabs}
        onTabPress={turnTo}
      />
      <View style={styles.window}>
        <Animated.View style={[styles.pages, shift]}>
          {scopes.map((scope, index) => (
            // `inert` keeps the Tab key out of the hidden page in the browser.
            <View
              key={scope}
              aria-hidden={index !== page}
              {...{ inert: index !== page }}
              style={sharedLayoutStyles.flex}
            >
              <CommunitySearchSection search={search} tab={scope} />
            </View>
          ))}
        </Animated.View>
      </View>
    </>
  );
}

/**
 * `pages` is as wide as all scopes together, for example 2 * 390 = 780, and its children share
 * that width equally through `flex`. This makes one page exactly as wide as one step of
 * `translateX`. `window` hides the rest of the row.
 */
const styles = StyleSheet.create({
  page: { gap: 20 },
  // The labels have padding of their own.
  tabs: { marginHorizontal: 4 },
  window: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row', width: scopes.length * screenWidth },
});
