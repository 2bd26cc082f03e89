/*
 * Lets the user pick a temperature from the set points of the car's scale and keeps the form in
 * step with what is displayed. The form owns the value: it is mapped to a set point for display,
 * and a value that is not on the scale is replaced in the form after a delay. A pick is written to
 * the form first and then passed on through `applyChanges`, provided that the form has the climate
 * switched on.
 */
import { useEffect } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { layoutWidth } from '@/services/constants/layout';
import { HI, LO } from '@/services/constants/limits';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ValuePicker } from '@/ui/kit/pickers/ValuePicker';
import { pluralize } from '@/ui/text/pluralize';

import { isGranted } from '../../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../../permissions/ZeltoPermissionsEnum';
import { useZeltoTelematicsPermissionsQuery } from '../../queries';
import {
  type ClimateControlProps,
  type ClimateForm,
  ZeltoTelematicsApplyClimateMode,
} from '../form/ClimateForm';
import { findSetPoint, getSetPoints, type TemperatureScale } from '../form/temperatures';

/** Delays the correction of the temperature until the car's own scale has loaded. */
const CORRECTION_DELAY_MS = 1000;

/**
 * The fields of the scale arrive as separate props, and the rest parameter of the component
 * gathers them into `scale` again.
 */
interface TemperaturePickerProps extends ClimateControlProps, TemperatureScale {
  /** If false, a sixth of the row is left for another control. */
  isFullwidth?: boolean;
}

/** Sets `temperature` in the form. Sends it to the car only while the climate is on. */
export function ZeltoTelematicsTemperaturePicker({
  isFullwidth,
  isApplying,
  applyChanges,
  ...scale
}: TemperaturePickerProps) {
  const { celsiusDegree, degreeForms } = useLocale().translations.common;
  const { data: permissions } = useZeltoTelematicsPermissionsQuery();
  const { control, getValues, setValue } = useFormContext<ClimateForm>();
  const { value: temperature, onChange } = useController({ control, name: 'temperature' }).field;
  const points = getSetPoints(scale);
  // On a scale from 18 to 32 in steps of 0.5, a form value of 22.25 matches no point and is shown
  // as 18. The result is undefined only when the scale has no points.
  const shown = findSetPoint(temperature, scale);

  // Correct the form value to the displayed one, so that the two never differ when sent.
  useEffect(() => {
    // Also ends the cycle: once the timer has written `shown`, both values are equal and no new
    // timer starts.
    if (shown === undefined || shown === temperature) return undefined;
    const timer = setTimeout(() => setValue('temperature', shown), CORRECTION_DELAY_MS);
    // If the temperature or its set point changes within the delay, the pending correction is
    // dropped, so it cannot overwrite the newer value.
    return () => clearTimeout(timer);
  }, [setValue, shown, temperature]);

  const getLabel = (point: number) => {
    // Only the label changes: with 17.5 as the first point, the list shows "LO" while the form
    // still holds 17.5.
    if (scale.hasLOAndHI && point === points[0]) return LO;
    return scale.hasLOAndHI && point === points.at(-1) ? HI : String(point);
  };
  const pick = (point: number) => {
    // The form has to change before `applyChanges` is called, as that callback receives only the
    // mode and not the new temperature.
    onChange(point);
    if (getValues('isClimateControlEnabled'))
      applyChanges?.(ZeltoTelematicsApplyClimateMode.temperatureChange);
  };

  return (
    <ValuePicker
      testID="CLIMATE.TEMPERATURE"
      accessibilityLabel={localizedStrings.screenReader.climate.temperature}
      values={points}
      value={shown}
      getLabel={getLabel}
      getCaption={(point) => `${pluralize(point, degreeForms)} ${celsiusDegree}`}
      isDisabled={isApplying || !isGranted(ZeltoPermissionsEnum.SetTemperature, permissions)}
      textSize={isFullwidth ? 20 : 24}
      style={isFullwidth ? sharedLayoutStyles.flex : styles.besideButton}
      onChange={pick}
    />
  );
}

/**
 * Five sixths of the width that remains after 8 is taken off: a layout width of 368 gives 300.
 */
const styles = StyleSheet.create({ besideButton: { width: ((layoutWidth - 8) / 6) * 5 } });
