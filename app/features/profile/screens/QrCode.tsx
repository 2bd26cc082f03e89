import { View, StyleSheet, ScrollView } from 'react-native';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useShareAddress } from '@/navigation/useShareLink';
import { AnalyticsSystemEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { qrCodeSize } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { ListStateEmpty } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { QrCode as QrPicture } from '@/ui/media/codes/QrCode';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useInviteLink } from '../invitations/useInviteLink';

/** Hyphen and word joiner (U+2060): keeps "QR-код" on one line. */
const UNBREAKABLE_HYPHEN = '-\u2060';

export function QrCode() {
  const { qr, profile, common } = useLocale().translations;
  const { commonBackground, altBackgroundWithShadow } = useThemedStyles();
  const { paddingTop, paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { close } = useSafeNavigation();
  const shareAddress = useShareAddress();
  const { link, needs } = useInviteLink();
  const loader = <ListStateEmpty loading />;

  const share = (url: string) => {
    void trackAnalyticsEvent(AnalyticsSystemEnum.ShareInviteQR, { platform: 'android' });
    shareAddress({ url, title: qr.title });
  };

  return (
    <View testID="INVITATION" style={[sharedLayoutStyles.flex, commonBackground, paddingTop]}>
      <ScrollView
        contentContainerStyle={[
          paddingBottomLayoutTopHorizontal,
          sharedLayoutStyles.flexGrow,
          sharedLayoutStyles.gap16,
        ]}
      >
        <Typography accessibilityRole="header" size={32} style={styles.title}>
          {qr.title.replace('-', UNBREAKABLE_HYPHEN)}
        </Typography>
        <View style={sharedLayoutStyles.gap4}>
          <Typography>{qr.stepsTitle}</Typography>
          {qr.steps.map((step, index) => (
            <Typography key={step} size={14}>
              {index + 1}. {step}
            </Typography>
          ))}
        </View>
        <View
          testID="INVITATION_CODE"
          style={[sharedLayoutStyles.center, styles.box, altBackgroundWithShadow]}
        >
          <QueryView query={link} needs={needs} isCompact loading={loader} empty={loader}>
            {(url) => (
              <StyledTouchableOpacity accessibilityLabel={common.share} onPress={() => share(url)}>
                <QrPicture value={url} size={qrCodeSize} />
              </StyledTouchableOpacity>
            )}
          </QueryView>
        </View>
        <Spacer />
        <Typography size={14} textAlign="center" colorVariant={TextColorEnum.Secondary}>
          {profile.qrCodePrompt}
        </Typography>
        <ButtonWithText text={common.close} onPress={close} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { lineHeight: 46 },
  box: { minHeight: qrCodeSize + 32, borderRadius: 20 },
});
