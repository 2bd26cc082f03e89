import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { SendSettingDtoCodeEnum as Code } from '@/api/telematics/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { lookUp } from '@/services/utils/lookUp';
import { getSelectedProps } from '@/ui/kit/basics/selectedProps';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { useButtonTextColorMap } from '@/ui/kit/buttons/buttonThemedStyles';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { SwitcherWithIcon } from '@/ui/kit/choices/SwitcherWithIcon';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ZavozTelematicsSliderPicker } from './autorunPickers';
import type { AutorunCode } from './settingsForm';
import type { SettingsForm } from './useSettingsForm';

const heaterIcons = {
  WHEEL: IconEnum.HeatingWheel,
  SEATS: IconEnum.SeatHeating,
  GLASS: IconEnum.WindshieldDefrosting,
};

export function SettingRow({
  label,
  children,
  ...labelProps
}: PropsWithChildren<{ label?: string } & Pick<TypographyProps, 'size'>>) {
  return (
    <View style={[sharedLayoutStyles.rowCenter, styles.row]}>
      {!!label && (
        <Typography fontWeight={500} {...labelProps} style={sharedLayoutStyles.flex}>
          {label}
        </Typography>
      )}
      {children}
    </View>
  );
}

interface SettingSwitchProps {
  form: SettingsForm;
  code: AutorunCode;
  name: string;
  icon: IconGlyph;
  text: string;
}

export function SettingSwitch({ form, code, name, ...look }: SettingSwitchProps) {
  const { field, isSupported, change } = form.bind(code, 'booleans', name);
  return (
    <SwitcherWithIcon
      {...look}
      value={!!field?.value}
      disabled={!isSupported}
      containerStyle={sharedLayoutStyles.mb24}
      onValueChange={change}
    />
  );
}

/** Selects a heater that is switched on together with the engine. */
export function ZavozTelematicsSettingsBooleanButton({ form, name }: { form: SettingsForm; name: string }) {
  const { heaterGroups } = useLocale().translations.telematics.zidaduSettings;
  const { shadow } = useThemedStyles();
  const { field, isSupported, change } = form.bind(Code.HeaterGroups, 'booleans', name);
  const isActive = !!field?.value;
  const variant = isActive ? ButtonStyleVariantEnum.Primary : ButtonStyleVariantEnum.WhiteSecondary;
  // A disabled tile is half transparent. With the disabled text colour as well, the text would be unreadable.
  const color = useButtonTextColorMap()[variant];

  return (
    <ButtonWithIcon
      {...getSelectedProps(isActive)}
      simpleLeftIcon
      doNotFlexText
      ignoreDisabledStyle
      leftIcon={lookUp(heaterIcons, name)}
      rightIcon={null}
      text={lookUp(heaterGroups.options, name)}
      fontWeight={400}
      textStyle={{ color }}
      styleVariant={variant}
      disabled={!isSupported}
      style={[tile, shadow, !isSupported && uiKitSharedStyles.opacity50]}
      onPress={() => change(!isActive)}
    />
  );
}

/** A condition for starting the engine automatically. Its threshold is shown only while the condition is on. */
export function ZavozTelematicsRemStartCondition({
  form,
  nameEnabled,
}: {
  form: SettingsForm;
  nameEnabled: string;
}) {
  const { options } = useLocale().translations.telematics.zidaduSettings.remStartCondition;
  const [icon, valueName] =
    nameEnabled === 'TEMPERATURE_ENABLED'
      ? ([IconEnum.OutdoorTemp, 'TEMPERATURE_VALUE'] as const)
      : ([IconEnum.Battery2, 'VOLTAGE_VALUE'] as const);

  return (
    <>
      <SettingSwitch
        form={form}
        code={Code.RemStartCondition}
        name={nameEnabled}
        icon={icon}
        text={lookUp(options, nameEnabled) ?? ''}
      />
      {form.bind(Code.RemStartCondition, 'booleans', nameEnabled).field?.value && (
        <SettingRow label={options[valueName]}>
          <ZavozTelematicsSliderPicker form={form} name={valueName} />
        </SettingRow>
      )}
    </>
  );
}

// Not `StyleSheet.create`: in the browser, the button's own inline style would override its classes.
const tile: ViewStyle = {
  flexDirection: 'column',
  justifyContent: 'center',
  flexGrow: 1,
  width: 110,
  height: 95,
  paddingHorizontal: 0,
};

const styles = StyleSheet.create({ row: { flexWrap: 'wrap', gap: 8, marginBottom: 24 } });
