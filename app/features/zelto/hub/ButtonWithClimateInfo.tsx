import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import type { ButtonWithIconProps } from '@/ui/kit/buttons/ButtonWithIcon';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { HubEntry } from './HubEntry';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { useActiveCar } from '../vehicleState/useActiveCar';

const dot = <Typography icon={IconEnum.DotSmall} size={14} colorVariant="SecondaryText" />;

export function ButtonWithClimateInfo({
  styleVariant = ButtonStyleVariantEnum.White,
  textSize,
  ...buttonProps
}: ButtonWithIconProps) {
  const { common, telematics } = useLocale().translations;
  const navigation = useAppNavigation();
  const { primary400, secondary500 } = useAppTheme();
  const { SecondaryText } = useThemedStyles();
  const { state, permissions } = useActiveCar();
  const isOn = !!state?.frontConditioner;
  const isDisabled = !isGranted(ZeltoPermissionsEnum.ClimateControl, permissions);
  const degrees = (temperature?: number) => `${temperature || '-'} ${common.celsiusDegree}`;

  return (
    <HubEntry
      styleVariant={styleVariant}
      leftIcon={IconEnum.Climate}
      leftIconSize={ButtonIconSizeEnum.Large}
      leftIconColor={isOn ? primary400 : secondary500}
      disabled={isDisabled}
      onPress={() => navigation.navigate('ZeltoTelematicsClimateControl')}
      {...buttonProps}
    >
      <View style={styles.texts}>
        <ButtonText
          doNotFlex
          styleVariant={styleVariant}
          disabled={isDisabled}
          size={textSize}
          fontWeight={600}
          textAlign="left"
          style={isDisabled && SecondaryText}
        >
          {telematics.climate.title}
        </ButtonText>
        <View style={styles.line}>
          <Typography size={14} colorVariant="SecondaryText">
            {degrees(state?.driverSetTemperature)}
          </Typography>
          {dot}
          <Typography size={14} colorVariant="SecondaryText">
            {`${telematics.remoteControl.passenger} ${degrees(state?.passengerSetTemperature)}`}
          </Typography>
          {dot}
          <Typography
            size={14}
            colorVariant={isOn ? 'primary400' : 'SecondaryText'}
            numberOfLines={1}
            style={styles.last}
          >
            {state ? common[isOn ? 'onLong' : 'offLong'] : '-'}
          </Typography>
        </View>
      </View>
    </HubEntry>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, paddingVertical: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  last: { flex: 1 },
});
