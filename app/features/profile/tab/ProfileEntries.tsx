import { StyleSheet, View } from 'react-native';

import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import { useLSCarsInfiniteQuery } from '@/features/cars/lsCarQueries';
import { useCarsMainBrandName } from '@/features/cars/useCarsMainBrandName';
import { StoriesCarousel } from '@/features/news/stories/StoriesCarousel';
import { navigateTo } from '@/navigation/navigationRef';
import { DEFAULT_CARS_TAKE_MINOR } from '@/services/constants/limits';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { BigCard } from '@/ui/kit/cards/BigCard';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useAppThemeConfig } from '@/ui/theme/useAppThemeConfig';

import { DiamondPicture } from '../artwork/DiamondPicture';
import { PrivilegeCover } from '../artwork/PrivilegeCover';
import { profileStaticLinks } from '../profileStaticLinks';

const { flexGrow0, forceFullWidth, gap16, mt16, rowCenterBetween } = sharedLayoutStyles;

interface ProfileEntriesProps {
  referralCode: string | undefined;
  isReferralLoading: boolean;
}

export function ProfileEntries({ referralCode, isReferralLoading }: ProfileEntriesProps) {
  const { appeals, appSurvey, documents, profile, zez } = useLocale().translations;

  const buttons = [
    { text: documents.myDocuments, leftIcon: IconEnum.Document, onPress: () => navigateTo('Documents') },
    { text: appeals.title, leftIcon: IconEnum.ChatBubble, onPress: () => navigateTo('MyAppeals') },
    { text: appSurvey.availableSurveys, leftIcon: IconEnum.Desk, onPress: () => navigateTo('Surveys') },
    {
      text: profile.manual,
      leftIcon: IconEnum.Desk,
      onPress: () => navigateTo('WebView', { url: profileStaticLinks.manual, useWebViewNavigation: true }),
    },
  ];

  return (
    <View style={[gap16, mt16]}>
      {(isReferralLoading || !!referralCode) && <ReferralCard code={referralCode ?? ''} />}
      <StoriesCarousel
        storiesPosition={StoriesResponsePositionEnum.ProfileMiddle}
        containerStyle={[flexGrow0, forceFullWidth]}
      />
      <View style={rowCenterBetween}>
        <BigCard size="s" color="white" icon={IconEnum.QRCode} onClick={() => navigateTo('QrCode')}>
          {profile.qrCode}
        </BigCard>
        <BigCard
          size="s"
          color="blue"
          withIcon={false}
          renderImg={<DiamondPicture />}
          onClick={() => navigateTo('Bonuses')}
        >
          {zez.myGifts}
        </BigCard>
      </View>
      <PrivilegeCard />
      {buttons.map((button) => (
        <ButtonWithIcon
          key={button.text}
          {...button}
          simpleLeftIcon
          styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
        />
      ))}
    </View>
  );
}

/** While the code is loading, it is empty, and the card keeps the tiles below in their place. */
function ReferralCard({ code }: { code: string }) {
  const { referralProgram } = useLocale().translations;
  const { altBackground } = useAppTheme();
  return (
    <StyledTouchableOpacity
      disabled={!code}
      style={[styles.referral, { backgroundColor: altBackground }]}
      onPress={() => navigateTo('UserReferral', { code })}
    >
      <Typography textAlign="center">{referralProgram.title}</Typography>
      <Typography size={18} fontWeight={600} textAlign="center">
        {code || ' '}
      </Typography>
    </StyledTouchableOpacity>
  );
}

/** Shown only to users with cars in the dealer system. */
function PrivilegeCard() {
  const { profile } = useLocale().translations;
  const { currentBrand } = useAppThemeConfig();
  const { data: cars } = useLSCarsInfiniteQuery(undefined, DEFAULT_CARS_TAKE_MINOR);
  const brand = useCarsMainBrandName();
  if (!Object.keys(cars?.pages[0]?.data ?? {}).length) return null;
  return (
    <BigCard
      size="m"
      color="white"
      renderImg={<PrivilegeCover brand={brand ?? currentBrand} />}
      onClick={() => navigateTo('Privileges', { brand })}
    >
      {profile.myPrivilege}
    </BigCard>
  );
}

const styles = StyleSheet.create({ referral: { gap: 4, padding: 12, borderRadius: 12 } });
