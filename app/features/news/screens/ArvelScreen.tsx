/*
 * Lays out the home tab as one scrolling page, from the news carousel and the useful shortcuts
 * down to the offers. The screen passes no news to its sections: each reads what it needs, and
 * pulling to refresh reaches the carousel through the shared query cache. The part under the
 * offers heading is wrapped in `RenderAfterFocus`, so that it does not hold up the upper sections.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar, View } from 'react-native';

import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import { UserProfileTopBar } from '@/features/profile/UserProfileTopBar';
import { ZavozTelematicsPreferredEntryButton } from '@/features/zavoz/entry/ZavozTelematicsPreferredEntryButton';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { Sections } from '@/ui/kit/boundaries/Sections';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { HomeContestSection } from '../home/HomeContestSection';
import { HomeEntries } from '../home/HomeEntries';
import { HomePromotionsSection, HomeUsefulSection } from '../home/homeStrips';
import { RenderAfterFocus } from '../home/RenderAfterFocus';
import { NewsCarousel } from '../publications/NewsCarousel';
import { newsFilter, usePublicationsQuery, usePublicationTagsQuery } from '../queries';
import { StoriesCarousel } from '../stories/StoriesCarousel';

const { MainHeader, MainSpecialOffers } = StoriesResponsePositionEnum;
const { contentAboveTabBar, marginHorizontal, mb20, mt16, mt32 } = sharedLayoutStyles;

/** Not while the screen is rendered behind the splash screen, which has its own status bar. */
function HomeStatusBar() {
  const { commonStatusBar } = useAppTheme();
  // Without focus this returns false, which React renders as nothing. As the hook is called in
  // this small component, a change of focus does not by itself render the whole screen again.
  return useIsFocused() && <StatusBar barStyle={commonStatusBar} />;
}

/** The first tab. */
export function ArvelScreen() {
  const { titles } = useLocale().translations.arvel;
  // The same cache entry as in `NewsCarousel`, so the two share one request. Only `refetch` is
  // read from the result, and TanStack Query tracks which properties are used, so new data alone
  // does not render this screen again.
  const { refetch: refetchNews } = usePublicationsQuery(newsFilter);
  // Tags have an infinite stale time, so once loaded they stay as they are until a refetch like
  // this one. Calling the hook here also loads them when the tab is first shown.
  const { refetch: refetchTags } = usePublicationTagsQuery();
  // Both requests start at once, and the refresh ends when the slower one has finished. By default
  // `refetch` resolves even if its request failed, so one failure does not cut the wait for the
  // other short.
  const refresh = () => whileOnline(Promise.all([refetchNews(), refetchTags()]));

  return (
    <FullScreenBackLayout
      useScrollView
      testID="NEWS_SCREEN"
      contentContainerStyle={contentAboveTabBar}
      renderTopBar={<UserProfileTopBar storiesPosition={MainHeader} showSupportButton />}
      refreshControl={<CustomRefreshControl onRefresh={refresh} />}
    >
      <Sections>
        <HomeStatusBar />
        <ZavozTelematicsPreferredEntryButton containerStyle={[marginHorizontal, mb20]} />

        <SectionHeading style={marginHorizontal}>{titles.news}</SectionHeading>
        <NewsCarousel />

        <SectionHeading style={[marginHorizontal, mt32]}>{titles.useful}</SectionHeading>
        <HomeUsefulSection />

        <SectionHeading style={[marginHorizontal, mt32]}>{titles.offers}</SectionHeading>
        <RenderAfterFocus>
          <LowerSections />
        </RenderAfterFocus>
      </Sections>
    </FullScreenBackLayout>
  );
}

/** A component of its own, so that its modules are evaluated only when it is rendered. */
function LowerSections() {
  // These parts have `Sections` of their own, because the outer one sees them as a single child.
  return (
    <Sections>
      <StoriesCarousel storiesPosition={MainSpecialOffers} />
      <HomeContestSection style={mt16} />
      <HomePromotionsSection />

      <View style={marginHorizontal}>
        <HomeEntries />
      </View>
    </Sections>
  );
}
