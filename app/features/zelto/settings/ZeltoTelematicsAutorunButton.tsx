import { View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import type { ButtonWithIconProps } from '@/ui/kit/buttons/ButtonWithIcon';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { pluralize } from '@/ui/text/pluralize';
import { IconEnum } from '@/ui/theme/icons';

import { defaultTelematicsConfig, getAutorunConfigDefaultValues } from '../config/telematicsConfig';
import { HubEntry } from '../hub/HubEntry';
import { isGranted } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';
import { useActiveCar } from '../vehicleState/useActiveCar';

/** Shows the duration of a remote engine start. Hidden without the permission to change it. */
export function ZeltoTelematicsAutorunButton({
  styleVariant = ButtonStyleVariantEnum.White,
  ...buttonProps
}: ButtonWithIconProps) {
  const { common, telematics } = useLocale().translations;
  const navigation = useAppNavigation();
  const { config, permissions } = useActiveCar();
  if (!isGranted(ZeltoPermissionsEnum.EngineStart, permissions)) return null;

  const title = telematics.settings.engineRunDuration;
  const { duration } = getAutorunConfigDefaultValues(config ?? defaultTelematicsConfig);
  const minutes = pluralize(duration, common.minutesForms, true);

  return (
    <HubEntry
      accessibilityLabel={`${title}, ${minutes}`}
      leftIcon={IconEnum.Engine}
      styleVariant={styleVariant}
      onPress={() => navigation.navigate('ZeltoTelematicsAutorunConfig')}
      {...buttonProps}
    >
      <View style={sharedLayoutStyles.flex}>
        <ButtonText doNotFlex styleVariant={styleVariant} textAlign="left" size={16} fontWeight={600}>
          {title}
        </ButtonText>
        <Typography size={14} colorVariant="SecondaryText">
          {minutes}
        </Typography>
      </View>
    </HubEntry>
  );
}
