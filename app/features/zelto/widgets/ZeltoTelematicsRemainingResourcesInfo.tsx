import { type StyleProp, View, type ViewStyle } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { garageTelematicsSharedStyles } from './garageTelematicsSharedStyles';
import { ZeltoTelematicsFuelInfoFooter } from './ZeltoTelematicsFuelInfoFooter';
import { ZeltoTelematicsInfoItem } from './ZeltoTelematicsInfoItem';
import { defaultTelematicsConfig } from '../config/telematicsConfig';
import { useActiveCar } from '../vehicleState/useActiveCar';
import { getVehiclePowerInfo } from '../vehicleState/vehicleAbilities';

/** Charge, fuel and range of the active car. */
export function ZeltoTelematicsRemainingResourcesInfo({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const { surface } = useThemedStyles();
  const { state, vehicle, config, isConfigLoading } = useActiveCar();
  const isWanted = (config ?? defaultTelematicsConfig).additionalInfo.fuel_level;
  if (!state || !vehicle || isConfigLoading || !isWanted) return null;

  const { isHybrid, hasElectricPower, hasFuelPower, isChargingOrCompleted } = getVehiclePowerInfo(
    vehicle,
    state,
  );
  const level = { units: '%', isSmall: isHybrid, isActive: true };

  return (
    <View
      testID="ZELTO_RESOURCES"
      style={[surface, garageTelematicsSharedStyles.container, sharedLayoutStyles.gap4, containerStyle]}
    >
      {hasElectricPower && (
        <ZeltoTelematicsInfoItem
          {...level}
          icon={isChargingOrCompleted ? IconEnum.LightningFilled : IconEnum.Lightning}
          iconColorVariant={isChargingOrCompleted ? 'green200' : undefined}
          value={state.remainingBattery ?? 0}
          isAlarm={!!state.lowBattery}
        />
      )}
      {hasFuelPower && (
        <ZeltoTelematicsInfoItem
          {...level}
          icon={IconEnum.Gas}
          value={state.remainingFuel ?? 0}
          isAlarm={!!state.lowFuel}
        />
      )}
      <ZeltoTelematicsFuelInfoFooter
        isElectric={hasElectricPower}
        isHybrid={isHybrid}
        isChargingOrCompleted={isChargingOrCompleted}
        chargeGun={state.chargeGun}
        chargeState={state.chargeState}
        remainingElectricRange={
          state.remainingElectricRange || (state.dynamicElectricRange ?? state.remainingElectricRange)
        }
        remainingFuelRange={state.remainingFuelRange}
      />
    </View>
  );
}
