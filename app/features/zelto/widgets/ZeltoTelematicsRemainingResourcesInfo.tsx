import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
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
  const { state, isStateLoading, vehicle, config, isConfigLoading } = useActiveCar();
  const isWanted = (config ?? defaultTelematicsConfig).additionalInfo.fuel_level;
  if (!(state || isStateLoading) || !vehicle || !isWanted) return null;

  const cardStyle = [
    surface,
    garageTelematicsSharedStyles.container,
    sharedLayoutStyles.gap4,
    containerStyle,
  ];
  // While the state is loading, a card with a spinner keeps what is below in its place.
  if (!state || isConfigLoading) {
    return (
      <View aria-hidden style={cardStyle}>
        <Typography size={28}> </Typography>
        <Typography size={14}> </Typography>
        <ActivityIndicator colorVariant="secondary500" style={StyleSheet.absoluteFill} />
      </View>
    );
  }

  const { isHybrid, hasElectricPower, hasFuelPower } = getVehiclePowerInfo(vehicle, state);
  const level = { isSmall: isHybrid, isActive: true };

  return (
    <View testID="ZELTO_RESOURCES" style={cardStyle}>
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
