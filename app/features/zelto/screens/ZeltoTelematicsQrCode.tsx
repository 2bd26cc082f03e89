/*
 * Lays out a full-height themed page with a titled back header on top and the QR scanner below it.
 * The scanner is a child of the camera guard, so the guard controls whether it is rendered at all.
 * The screen keeps no state and receives no scan result.
 */
import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CameraGuard } from '../qr/CameraGuard';
import { ZeltoTelematicsQrScanner } from '../qr/ZeltoTelematicsQrScanner';

/** Signs the user in on the car's screen by scanning the QR code displayed there. */
export function ZeltoTelematicsQrCode() {
  const { title } = useLocale().translations.telematics.qrScan;
  const { commonBackground } = useThemedStyles();
  // The top padding goes to the header container and not to the outer view, so the header itself
  // takes up the space at the top edge.
  const { paddingTop } = useSafeAreaStyles();

  return (
    <View style={[sharedLayoutStyles.flex, commonBackground]} testID="ZELTO_QR_CODE">
      <HeaderWithBackButton
        backButtonStyleVariant={ButtonStyleVariantEnum.SecondaryBlack}
        containerStyle={paddingTop}
        text={title}
      />
      <CameraGuard containerStyle={sharedLayoutStyles.paddingHorizontal}>
        <ZeltoTelematicsQrScanner />
      </CameraGuard>
    </View>
  );
}
