/*
 * Loads one publication by the id in the route and shows it with a share button in the top bar.
 * The bar is outside `QueryView`, so it is there before the data is. `Article` gets the loaded
 * record and adds a button, which opens the publication's link or else the test drive screen.
 */
import type { PublicationResponse } from '@/api/content/publicationRecords';
import { networkGuard } from '@/navigation/networkGuard';
import { tryToOpenLink } from '@/navigation/openLink';
import { ShareCampaignsEnum, ShareLinks } from '@/navigation/shareLinks';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useShareLink } from '@/navigation/useShareLink';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { CommunityCard } from '../publications/CommunityCard';
import { usePublicationByIdQuery } from '../queries';

/**
 * The length without the dots. A name of 30 characters stays whole, and one of 31 is cut to 30
 * plus `...`, which makes 33.
 */
const TITLE_LENGTH = 30;

const shorten = (name: string) => (name.length > TITLE_LENGTH ? `${name.slice(0, TITLE_LENGTH)}...` : name);

/** A news item, an offer or an event. */
export function PublicationDetails() {
  const { translations } = useLocale();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { id, title } = useRouteParams('PublicationDetails');
  // `?.` keeps a missing id undefined. `String(id)` would turn it into the text “undefined” and
  // query for that.
  const query = usePublicationByIdQuery(id?.toString());
  // Undefined until the publication is loaded. The top bar then uses an empty string, unless the
  // route has a title.
  const name = query.data?.name;

  const shareLink = useShareLink();
  // Shares the name of the publication, not the `title` of the route, which can be the heading of
  // a whole list. The link itself needs only the id.
  const share = () =>
    shareLink({
      template: ShareLinks.Publications,
      campaign: ShareCampaignsEnum.Publications,
      additionalParams: { deep_link_sub1: id },
      title: name,
    });

  // A title from the route takes priority and is shown at full length. Only the publication's own
  // name is shortened.
  return (
    <FullScreenBackLayout
      useScrollView
      useEffectsTheme={false}
      contentContainerStyle={paddingBottomHorizontal}
      renderTopBar={
        <TopBar title={title ?? shorten(name ?? '')}>
          <StyledTouchableOpacity
            accessibilityLabel={translations.common.share}
            hitSlop={UXTapZone}
            onPress={share}
          >
            <Typography icon={IconEnum.Share} size={24} />
          </StyledTouchableOpacity>
        </TopBar>
      }
    >
      <QueryView query={query} loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}>
        {(publication) => <Article {...publication} />}
      </QueryView>
    </FullScreenBackLayout>
  );
}

/**
 * Uses the same card as the event list, but with the detail image and text, and without `onPress`
 * because the publication is already open.
 */
function Article({
  id,
  name,
  publishedAt,
  detailImage,
  detailText,
  buttonText,
  buttonLink,
}: PublicationResponse) {
  const { arvel } = useLocale().translations;
  const navigation = useAppNavigation();

  // The event is sent outside `networkGuard`, so it is counted whether or not the guard lets the
  // navigation run.
  const scheduleTestDrive = () => {
    void trackAnalyticsEvent('press_PubDetailsScheduleTD');
    networkGuard(() => navigation.navigate('ScheduleTestdrive'));
  };

  // The label and the action are chosen separately: the label depends on `buttonText`, the action
  // on `buttonLink`. After `trim`, a text of spaces is empty, and `||` replaces it with the
  // standard label, which `??` would not do.
  return (
    <>
      <CommunityCard id={id} title={name} date={publishedAt} image={detailImage} text={detailText} />
      <TypographicButton
        onClick={buttonLink ? () => void tryToOpenLink(buttonLink, 'content') : scheduleTestDrive}
      >
        {buttonText?.trim() || arvel.scheduleTestdrive}
      </TypographicButton>
    </>
  );
}
