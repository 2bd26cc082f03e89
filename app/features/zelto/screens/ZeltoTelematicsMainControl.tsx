import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { calcImageHeight } from '@/services/utils/images';
import { Row } from '@/ui/kit/cards/Row';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { HeaderWithBackButton } from '@/ui/kit/headers/HeaderWithBackButton';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { SiblingsCountEnum } from '../buttons/TelematicsModalButton';
import { ZeltoTelematicsEngineButton } from '../buttons/ZeltoTelematicsEngineButton';
import { ZeltoTelematicsLockButton } from '../buttons/ZeltoTelematicsLockButton';
import { ZeltoTelematicsSunroofButton } from '../buttons/ZeltoTelematicsSunroofButton';
import { ZeltoTelematicsTrunkButton } from '../buttons/ZeltoTelematicsTrunkButton';
import { ZeltoTelematicsWindowsButton } from '../buttons/ZeltoTelematicsWindowsButton';
import { CarTopShape } from '../carPictures/CarTopShape';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { CarStateView } from '../vehicleState/CarStateView';
import { useActiveCar } from '../vehicleState/useActiveCar';
import { getDoesVehicleSupportEngineControl } from '../vehicleState/vehicleAbilities';

/** The SVG view box around the car. */
const FRAME = { x: -120, y: -10, width: 240, height: 460 };
const CAR_WIDTH = 0.8 * layoutWidth;
const CAR_HEIGHT = calcImageHeight(CAR_WIDTH, FRAME.width, FRAME.height);

export function ZeltoTelematicsMainControl() {
  const { title, windows } = useLocale().translations.telematics.mainControl;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { vehicle, permissions } = useActiveCar();

  return (
    <FullScreenBackLayout
      useScrollView
      testID="ZELTO_MAIN_CONTROL"
      renderTopBar={<HeaderWithBackButton text={title} />}
      contentContainerStyle={paddingBottomHorizontal}
    >
      <CarStateView>
        <Spacer />
        <ZeltoTelematicsCarWithControls
          hasSunroof={isGranted(ZeltoPermissionsEnum.SunroofControl, permissions)}
        />
        <Spacer />
        <Row style={sharedLayoutStyles.gap8}>
          {getDoesVehicleSupportEngineControl(vehicle, permissions) && (
            <ZeltoTelematicsEngineButton siblingButtonsCount={SiblingsCountEnum.Flex} />
          )}
          <ZeltoTelematicsLockButton siblingButtonsCount={SiblingsCountEnum.Flex} />
          <ZeltoTelematicsWindowsButton siblingButtonsCount={SiblingsCountEnum.Flex} text={windows} />
        </Row>
      </CarStateView>
    </FullScreenBackLayout>
  );
}

function ZeltoTelematicsCarWithControls({ hasSunroof }: { hasSunroof: boolean }) {
  const { shadow } = useThemedStyles();
  const appearance = { style: [styles.button, shadow], textStyle: styles.label, layoutStyle: styles.shape };
  return (
    <View style={styles.car}>
      <Svg width={CAR_WIDTH} height={CAR_HEIGHT} viewBox={Object.values(FRAME).join(' ')}>
        <CarTopShape />
      </Svg>
      {hasSunroof && (
        <View style={styles.sunroof}>
          <ZeltoTelematicsSunroofButton {...appearance} />
        </View>
      )}
      <View style={styles.trunk}>
        <ZeltoTelematicsTrunkButton {...appearance} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  car: { alignItems: 'center', marginBottom: 8 },
  sunroof: { position: 'absolute', top: 0.515 * CAR_HEIGHT },
  trunk: { position: 'absolute', bottom: 0.09 * CAR_HEIGHT },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, paddingRight: 16 },
  label: { marginTop: 0 },
  shape: { borderRadius: 20 },
});
