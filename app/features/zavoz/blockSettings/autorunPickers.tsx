import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { SendSettingDtoCodeEnum as Code } from '@/api/telematics/enumerations';
import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ValuePicker, type ValuePickerProps } from '@/ui/kit/pickers/ValuePicker';
import { pluralize } from '@/ui/text/pluralize';
import { IconEnum } from '@/ui/theme/icons';

import { getShownEntry, listDegrees, listMinutes, listVolts } from './pickerEntries';
import type { SettingField, SettingPath } from './settingsForm';
import type { SettingsForm } from './useSettingsForm';

const arrows = [IconEnum.ChevronLeft, IconEnum.ArrowRight] as const;

interface SettingPickerProps extends Omit<ValuePickerProps, 'values' | 'value' | 'onChange'> {
  form: SettingsForm;
  path: SettingPath<'longs' | 'doubles'>;
  listEntries: (field: SettingField) => readonly number[];
}

/** Writes the shown value into the form when the stored one is not in the list: "Apply" must send what is shown. */
function SettingPicker({ form, path, listEntries, isDisabled, ...pickerProps }: SettingPickerProps) {
  const { field, isSupported, change } = form.bind(...path);
  const entries = field ? listEntries(field) : [];
  const shown = getShownEntry(entries, field?.value);

  const replacement = isSupported && shown !== field?.value ? shown : undefined;
  const replaceValue = useEffectEvent(change);
  useEffect(() => {
    if (replacement !== undefined) replaceValue(replacement);
  }, [replacement]);

  return (
    <ValuePicker
      {...pickerProps}
      testID={path[2]}
      values={entries}
      value={shown}
      isDisabled={isDisabled || !isSupported}
      onChange={change}
    />
  );
}

export function ZavozTelematicsDurationPicker({
  form,
  isSending,
}: {
  form: SettingsForm;
  isSending: boolean;
}) {
  const { common, telematics } = useLocale().translations;
  return (
    <SettingPicker
      form={form}
      path={[Code.RemStartTime, 'longs', 'REM_START_TIME']}
      listEntries={listMinutes}
      getCaption={(minutes) => pluralize(minutes, common.minutesForms)}
      accessibilityLabel={telematics.zidaduSettings.remStartTime}
      arrows={null}
      textSize={16}
      isDisabled={isSending}
      style={styles.duration}
    />
  );
}

export type ConditionValueName = 'TEMPERATURE_VALUE' | 'VOLTAGE_VALUE';

export function ZavozTelematicsSliderPicker({
  form,
  name,
}: {
  form: SettingsForm;
  name: ConditionValueName;
}) {
  const { common, telematics } = useLocale().translations;
  const accessibilityLabel = telematics.zidaduSettings.remStartCondition.options[name];
  const look = { form, accessibilityLabel, arrows, style: styles.slider };

  return name === 'TEMPERATURE_VALUE' ? (
    <SettingPicker
      {...look}
      path={[Code.RemStartCondition, 'longs', name]}
      listEntries={listDegrees}
      getCaption={(degrees) => `${pluralize(Math.abs(degrees), common.degreeForms)} ${common.celsiusDegree}`}
    />
  ) : (
    <SettingPicker
      {...look}
      path={[Code.RemStartCondition, 'doubles', name]}
      listEntries={listVolts}
      getLabel={(volts) => volts.toFixed(1)}
      getCaption={() => `${common.voltage}, ${common.volts}`}
    />
  );
}

const styles = StyleSheet.create({
  duration: { width: 0.4 * (layoutWidth - 8), minHeight: 95 },
  slider: { width: (2 / 3) * (layoutWidth - 8) },
});
