/*
 * Lays out a page of links from top to bottom: two lists of brand communities, a card that opens
 * the events calendar, and a news carousel. The community links come from the `brandCommunities`
 * constant, so this component makes no request for them and has no loading or empty state. Both
 * lists go through `renderLink`, which keeps their buttons alike.
 */
import { View } from 'react-native';

import { SmallNewsCarousel } from '@/features/news/publications/SmallNewsCarousel';
import { tryToOpenLink } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { BigCard } from '@/ui/kit/cards/BigCard';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';

import { brandCommunities, type CommunityLink } from '../static/brandCommunities';
import { CalendarPicture } from '../static/CalendarPicture';

/** Russian in both languages. */
const CALENDAR_CARD_TEXT = 'Календарь событий';

export function CommunityStatic() {
  const { community } = useLocale().translations;
  const navigation = useAppNavigation();
  // The horizontal padding applies to the whole scroll content. The carousel is therefore wrapped
  // in a `View` with `forceFullWidth`, unlike the other sections.
  const { paddingBottomHorizontal } = useSafeAreaStyles();

  return (
    <FullScreenBackLayout useScrollView contentContainerStyle={paddingBottomHorizontal}>
      <SectionHeading>{community.arvelCommunities}</SectionHeading>
      {brandCommunities.arvel.map(renderLink)}

      <SectionHeading style={sharedLayoutStyles.mt32}>{community.lunaroCommunities}</SectionHeading>
      {brandCommunities.lunaro.map(renderLink)}

      <SectionHeading style={sharedLayoutStyles.mt32}>{community.eventsCalendar}</SectionHeading>
      <BigCard
        size="l"
        color="gray_translucent"
        renderImg={<CalendarPicture />}
        onClick={() => navigation.navigate('CalendarOfEvents')}
      >
        {CALENDAR_CARD_TEXT}
      </BigCard>

      <SectionHeading size={16} style={sharedLayoutStyles.mt32}>
        {community.newsArvel}
      </SectionHeading>
      <View style={sharedLayoutStyles.forceFullWidth}>
        <SmallNewsCarousel />
      </View>
    </FullScreenBackLayout>
  );
}

/**
 * Passed straight to `map`, so it can use only the link itself and no hooks or values of the
 * component. The address is the React key and must be unique within one list; the two lists are
 * separate arrays, so the same address may occur in both. `void` marks the promise of
 * `tryToOpenLink` as deliberately not awaited.
 */
const renderLink = ({ label, icon, address }: CommunityLink) => (
  <ButtonWithIcon
    key={address}
    simpleLeftIcon
    styleVariant={ButtonStyleVariantEnum.WhiteBlack}
    leftIcon={icon}
    text={label}
    rightIcon={IconEnum.ArrowRight}
    style={sharedLayoutStyles.mb16}
    onPress={() => void tryToOpenLink(address)}
  />
);
