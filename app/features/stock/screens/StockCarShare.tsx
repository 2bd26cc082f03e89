/*
 * Offers a link to the car as a QR code and through the system of `useShareLink`. Both are made
 * from the same `link` object, so scanning the code and tapping it lead to the same campaign, car
 * and user. The rest of the screen explains the steps and closes it.
 */
import { StyleSheet } from 'react-native';

import { ShareCampaignsEnum, ShareLinks, getShareLink } from '@/navigation/shareLinks';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useShareLink } from '@/navigation/useShareLink';
import { useAuth } from '@/services/auth/useAuth';
import { qrCodeSize } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { QrCode } from '@/ui/media/codes/QrCode';

/** A link to a car that contains the user's id. The user gets bonuses if a friend buys the car. */
export function StockCarShare() {
  const { carStock, common, formatString, profile } = useLocale().translations;
  const { share } = carStock;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { userData } = useAuth();
  const { close } = useSafeNavigation();
  const shareLink = useShareLink();
  // The defaults matter for the encoding below: `encodeURIComponent(undefined)` gives the text
  // `undefined`, which would end up in the link's preview. An empty string stays empty.
  const { vehicleId, title = '', carImage = '' } = useRouteParams('StockCarShare');

  const linkTitle = formatString(share.link.title, title);
  // `deep_link_sub1` is the car and `deep_link_sub2` the user who shares it; swapping them would
  // credit the wrong id. The preview values are encoded because titles and image addresses can
  // contain characters with a meaning in a URL: `A & B` becomes `A%20%26%20B`.
  const link = {
    campaign: ShareCampaignsEnum.CarShare,
    template: ShareLinks.Car,
    additionalParams: { deep_link_sub1: vehicleId, deep_link_sub2: userData?.sub },
    ogConfig: {
      af_og_image: encodeURIComponent(carImage),
      af_og_title: encodeURIComponent(linkTitle),
      af_og_description: encodeURIComponent(formatString(share.link.description, title)),
    },
  };

  // The step texts are also the React keys, so two steps with the same text would clash. Their
  // numbers come from the position, starting at 1, and aren't part of the translations. The code's
  // value is calculated during rendering, while `shareLink` runs on a tap and also gets the plain,
  // unencoded title.
  return (
    <FullScreenBackLayout
      useScrollView
      testID="STOCK_SHARE"
      renderTopBar={<ModalTopBar title={linkTitle} />}
      contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap16]}
    >
      <Typography size={32} accessibilityRole="header" style={styles.heading}>
        {formatString(share.title, title)}
      </Typography>
      {share.steps.map((step, index) => (
        <Typography key={step}>{`${index + 1}. ${step}`}</Typography>
      ))}
      <Typography size={14} colorVariant="SecondaryText">
        {share.hint}
      </Typography>
      <StyledTouchableOpacity
        accessibilityLabel={common.share}
        testID="STOCK_SHARE.CODE"
        onPress={() => shareLink({ ...link, title })}
      >
        <QrCode value={getShareLink(link)} size={qrCodeSize} />
      </StyledTouchableOpacity>
      <Spacer />
      <Typography size={14} textAlign="center" colorVariant="SecondaryText">
        {profile.qrCodePrompt}
      </Typography>
      <TypographicButton onClick={close}>{common.close}</TypographicButton>
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({ heading: { lineHeight: 46 } });
