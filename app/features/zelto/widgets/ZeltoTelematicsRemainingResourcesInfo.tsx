import { type StyleProp, View, type ViewStyle } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getChargeFigure, getFuelFigure, getRanges } from './energyFigures';
import { garageTelematicsSharedStyles } from './garageTelematicsSharedStyles';
import { ZeltoTelematicsFuelInfoFooter } from './ZeltoTelematicsFuelInfoFooter';
import { ZeltoTelematicsInfoItem } from './ZeltoTelematicsInfoItem';
import { defaultTelematicsConfig } from '../config/telematicsConfig';
import { useActiveCar } from '../vehicleState/useActiveCar';
import { getVehiclePowerInfo } from '../vehicleState/vehicleAbilities';

export function ZeltoTelematicsRemainingResourcesInfo({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const { surface } = useThemedStyles();
  const { state, vehicle, config, isConfigLoading } = useActiveCar();
  const isWanted = (config ?? defaultTelematicsConfig).additionalInfo.fuel_level;
  if (!state || !vehicle || isConfigLoading || !isWanted) return null;

  const { isHybrid, hasElectricPower, hasFuelPower } = getVehiclePowerInfo(vehicle, state);
  const level = { isSmall: isHybrid, isActive: true };

  return (
    <View
      testID="ZELTO_RESOURCES"
      style={[surface, garageTelematicsSharedStyles.container, sharedLayoutStyles.gap4, containerStyle]}
    >
      {hasElectricPower && <ZeltoTelematicsInfoItem {...level} {...getChargeFigure(state)} />}
      {hasFuelPower && <ZeltoTelematicsInfoItem {...level} {...getFuelFigure(state)} />}
      <ZeltoTelematicsFuelInfoFooter
        isElectric={hasElectricPower}
        isHybrid={isHybrid}
        {...getRanges(state)}
      />
    </View>
  );
}
