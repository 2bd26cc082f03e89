import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { formatNumber } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { Row } from '@/ui/kit/cards/Row';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { DynamicCarImage } from '../carPictures/DynamicCarImage';
import { useActiveCar } from '../vehicleState/useActiveCar';
import { getIsTrunkOpen, getVehiclePowerInfo } from '../vehicleState/vehicleAbilities';
import { getChargeFigure, getFuelFigure, getRanges } from '../widgets/energyFigures';
import { ZeltoTelematicsFuelInfoFooter } from '../widgets/ZeltoTelematicsFuelInfoFooter';
import {
  ZeltoTelematicsInfoItem,
  type ZeltoTelematicsInfoItemProps,
} from '../widgets/ZeltoTelematicsInfoItem';

const Figure = (props: ZeltoTelematicsInfoItemProps) => (
  <ZeltoTelematicsInfoItem isSmall isActive textStyle={styles.value} {...props} />
);

/** Charge and fuel with their range, and the temporary parking mode. */
export function ZeltoTelematicsVehicleInfo({ itemStyle }: { itemStyle?: StyleProp<ViewStyle> }) {
  const { common, telematics } = useLocale().translations;
  const { vehicle, state } = useActiveCar();
  if (!state || !vehicle) return null;

  const { hasElectricPower, hasFuelPower } = getVehiclePowerInfo(vehicle, state);
  const renderRange = (isElectric: boolean) => (
    <ZeltoTelematicsFuelInfoFooter
      isElectric={isElectric}
      isHybrid={false}
      {...getRanges(state)}
      fontSize={16}
    />
  );

  return (
    <View style={sharedLayoutStyles.gap8}>
      {hasElectricPower && (
        <Figure {...getChargeFigure(state)} containerStyle={[styles.wrapping, itemStyle]}>
          {renderRange(true)}
        </Figure>
      )}
      {(hasFuelPower || !hasElectricPower) && (
        <Figure {...getFuelFigure(state)} containerStyle={itemStyle}>
          {renderRange(false)}
        </Figure>
      )}
      {!!state.isParkingEnabled && (
        <Row style={itemStyle}>
          <Typography size={14} textAlign="center" colorVariant="SecondaryText">
            {telematics.remoteControl.tempParkingEnabled}
            {!!state.parkingRemainingMinutes &&
              `\n${common.remaining}: ${state.parkingRemainingMinutes} ${common.minutesShort}`}
          </Typography>
        </Row>
      )}
    </View>
  );
}

export function ZeltoTelematicsCarState() {
  const { state } = useActiveCar();
  if (!state) return null;

  return (
    <DynamicCarImage
      isDriverDoorOpened={!!state.frontLeftDoor}
      isPassengerDoorOpened={!!state.frontRightDoor}
      isLeftDoorOpened={!!state.backLeftDoor}
      isRightDoorOpened={!!state.backRightDoor}
      isHoodOpened={!!state.hood}
      isTrunkDoorOpened={getIsTrunkOpen(state)}
    />
  );
}

/** Also shows the average consumption of cars that run only on fuel. */
export function ZeltoTelematicsMileage() {
  const { km, literPer100Km } = useLocale().translations.common;
  const { vehicle, state } = useActiveCar();
  if (!state || !vehicle) return null;

  return (
    <Row style={[styles.wrapping, styles.mileage]}>
      <Figure icon={IconEnum.Road} value={formatNumber(state.mileage ?? 0)} units={km} />
      {!getVehiclePowerInfo(vehicle, state).hasElectricPower && (
        <Figure icon={IconEnum.FuelStation} value={state.averageFuelConsumption ?? 0} units={literPer100Km} />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  value: { fontSize: 18 },
  wrapping: { flexWrap: 'wrap' },
  mileage: { justifyContent: 'center', gap: 16, marginBottom: 16 },
});
