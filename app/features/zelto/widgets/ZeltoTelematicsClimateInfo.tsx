import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { formatTemperature } from '@/ui/text/formats';
import { IconEnum } from '@/ui/theme/icons';
import { textColorSharedStyles } from '@/ui/theme/sharedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { garageTelematicsSharedStyles } from './garageTelematicsSharedStyles';
import { ZeltoTelematicsInfoItem } from './ZeltoTelematicsInfoItem';
import { defaultTelematicsConfig } from '../config/telematicsConfig';
import { useActiveCar } from '../vehicleState/useActiveCar';

const showTemperature = (degrees?: number) => (degrees ? formatTemperature(degrees) : '-');

export function ZeltoTelematicsClimateInfo({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { common } = useLocale().translations;
  const { surface } = useThemedStyles();
  const { state, config, isConfigLoading } = useActiveCar();
  const isWanted = (config ?? defaultTelematicsConfig).additionalInfo.climate;
  if (!state || isConfigLoading || !isWanted) return null;

  const { driverSetTemperature, passengerSetTemperature } = state;
  const isOn = !!state.frontConditioner;

  return (
    <View
      testID="ZELTO_CLIMATE"
      style={[surface, garageTelematicsSharedStyles.container, sharedLayoutStyles.gap4, containerStyle]}
    >
      <ZeltoTelematicsInfoItem
        icon={IconEnum.Climate}
        value={showTemperature(driverSetTemperature)}
        units={common.celsiusDegree}
        isActive={isOn}
      />
      <View style={sharedLayoutStyles.rowCenter}>
        {passengerSetTemperature !== driverSetTemperature && (
          <>
            <Typography size={14} colorVariant="SecondaryText">
              {`${showTemperature(passengerSetTemperature)} ${common.celsiusDegree}`}
            </Typography>
            <Typography icon={IconEnum.DotSmall} colorVariant="secondary500" />
          </>
        )}
        <Typography size={14} colorVariant="SecondaryText" style={isOn && textColorSharedStyles.primary400}>
          {isOn ? common.onLong : common.offLong}
        </Typography>
      </View>
    </View>
  );
}
