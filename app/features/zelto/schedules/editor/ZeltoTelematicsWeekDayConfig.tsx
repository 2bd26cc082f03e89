/*
 * Shows a checkbox for each weekday and, unless disabled, one for a one-off plan, and keeps their
 * combined state in a single form field. The form is found through the react-hook-form context, so
 * a `FormProvider` must surround it. `getConfigWeekdays` supplies the list of boxes and also
 * builds the record stored after each change.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { useController } from 'react-hook-form';
import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { capitalize } from '@/ui/text/formats';

import { getConfigWeekdays, ONE_OFF, type WeekdayRecord } from '../planTimes';
import { getStartOfWeekLocal } from '../timeZone';

interface WeekDayConfigProps {
  isDisabled?: boolean;
  disableOneTimeOption?: boolean;
}

/** Edits `weekdays` of the surrounding form: days of the week, or "once". */
export function ZeltoTelematicsWeekDayConfig({ isDisabled, disableOneTimeOption }: WeekDayConfigProps) {
  const { translations, dateLocale } = useLocale();
  const { about, common } = translations;
  // At least one box must be checked. If none is, `validate` returns the message instead of
  // `true`, and it appears under the heading.
  const { field, fieldState } = useController<{ weekdays: WeekdayRecord }, 'weekdays'>({
    name: 'weekdays',
    rules: { validate: (weekdays) => Object.values(weekdays).some(Boolean) || about.thisFieldRequired },
  });
  // Only the keys are of interest here. `Object.keys` returns strings, so they are made numbers
  // again for the comparison with `ONE_OFF`.
  const days = Object.keys(getConfigWeekdays(null, disableOneTimeOption)).map(Number);

  // The date serves only to get a translated weekday name: day 1 adds 0 days to the start of the
  // week, day 3 adds 2.
  const getName = (day: number) =>
    day === ONE_OFF
      ? common.oneTime
      : capitalize(format(addDays(getStartOfWeekLocal(), day - 1), 'EEEE', { locale: dateLocale }));
  const change = (day: number, isChecked: boolean) => {
    // One-off and weekdays exclude each other. With days 1 and 3 checked, choosing one-off drops
    // both; changing a weekday clears one-off.
    const others = day === ONE_OFF ? {} : { ...field.value, [ONE_OFF]: false };
    field.onChange(getConfigWeekdays({ ...others, [day]: isChecked }, disableOneTimeOption));
  };

  return (
    <View style={sharedLayoutStyles.gap16}>
      <View>
        <Typography accessibilityRole="header" fontWeight={600}>
          {common.weekdays}
        </Typography>
        {!!fieldState.error && (
          <Typography accessibilityRole="alert" size={12} colorVariant="red300">
            {fieldState.error.message}
          </Typography>
        )}
      </View>
      {days.map((day) => (
        <Checkbox
          key={day}
          isGroup
          label={getName(day)}
          value={field.value[day]}
          isDisabled={isDisabled}
          onChange={(isChecked) => change(day, isChecked)}
        />
      ))}
    </View>
  );
}
