/*
 * Lets the user pick a running time from those that the car offers. The form's `duration` is the
 * source; `selected` is derived from it and is always one of the options. The picker only writes
 * the form, and effects do the rest: they correct a value that is not offered, store the result
 * and report it after a short pause.
 */
import { useEffect } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useDebouncedCallback } from 'use-debounce';

import { layoutWidth } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { ValuePicker } from '@/ui/kit/pickers/ValuePicker';
import { pluralize } from '@/ui/text/pluralize';

import { isGranted } from '../../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../../permissions/ZeltoPermissionsEnum';
import { logZAVEventToTSP } from '../../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum } from '../../reporting/ZeltoCommandCodeEnum';
import { useActiveCar } from '../../vehicleState/useActiveCar';
import type { ClimateForm } from '../form/ClimateForm';

const DEFAULT_OPTIONS = [5, 10, 15];
/**
 * Each change restarts the wait, so scrolling quickly through the values reports only the last
 * one.
 */
const REPORT_DELAY_MS = 300;

/**
 * Drops everything that is not a positive number, then duplicates, and keeps the order:
 * "10,x,5,10" gives [10, 5]. A single number works too, as it is turned into text first. If
 * nothing remains, the defaults apply, so the result is never empty.
 */
function readOptions(list: string | number = ''): number[] {
  const options = String(list)
    .split(',')
    .map(Number)
    .filter((minutes) => minutes > 0);
  return options.length > 0 ? [...new Set(options)] : DEFAULT_OPTIONS;
}

interface DurationPickerProps {
  /** The durations that the car offers, in minutes: "5,10,15". */
  vehicleAirDuration?: string | number;
  isFullwidth?: boolean;
  isApplying?: boolean;
}

/** Sets how long the climate runs. The value is sent with the next command and stored for the next visit. */
export function ZeltoTelematicsDurationPicker({
  vehicleAirDuration,
  isFullwidth,
  isApplying,
}: DurationPickerProps) {
  const { minutesForms } = useLocale().translations.common;
  const { vin, vehicle, permissions } = useActiveCar();
  const { control, setValue } = useFormContext<ClimateForm>();
  const duration = useWatch({ control, name: 'duration' });
  // Keep the stored duration until the car's options have loaded.
  const options = vehicle
    ? readOptions(vehicleAirDuration)
    : [...new Set([...DEFAULT_OPTIONS, duration])].sort((a, b) => a - b);
  // A stored 20 with the options 5, 10 and 15 gives 5, the first option. Before the car has
  // loaded, 20 is itself added to the options and so survives. Neither list can be empty, which is
  // why the `!` holds.
  const selected = options.includes(duration) ? duration : options[0]!;
  // Locks the picker for users who may control the climate but not set its duration.
  const isForbidden =
    isGranted(ZeltoPermissionsEnum.ClimateControl, permissions) &&
    !isGranted(ZeltoPermissionsEnum.SetDuration, permissions);

  // Brings the form in line with what the picker shows. After the write both values are equal, so
  // the effect does not repeat.
  useEffect(() => {
    if (duration !== selected) setValue('duration', selected);
  }, [duration, selected, setValue]);

  const report = useDebouncedCallback(
    (minutes: number) => void logZAVEventToTSP(vin, ZeltoCommandCodeEnum.SetAirDuration, minutes),
    REPORT_DELAY_MS,
  );
  // Depends on `selected`, not on the form's value, so a duration that the car does not offer is
  // never stored or reported. It also runs on the first render.
  useEffect(() => {
    // Store without a delay: each state update of the car resets the form to the stored value.
    storage.general.set(GeneralStorageKeysEnum.ZAV_CLIMATE_DURATION, selected);
    report(selected);
  }, [report, selected]);

  // `onChange` only sets the form field; storing and reporting follow from the new `selected`.
  return (
    <ValuePicker
      testID="CLIMATE.DURATION"
      accessibilityLabel={localizedStrings.screenReader.climate.duration}
      values={options}
      value={selected}
      getCaption={(minutes) => pluralize(minutes, minutesForms)}
      isDisabled={isApplying || isForbidden}
      textSize={24}
      style={!isFullwidth && styles.fixed}
      onChange={(minutes) => setValue('duration', minutes)}
    />
  );
}

const styles = StyleSheet.create({ fixed: { width: layoutWidth - 8 } });
