/*
 * Sets up the general date field for choosing a day, with its own texts and format, and converts
 * the confirmed date for the owner. `useUnixDate` decides the argument of `onChange`: milliseconds
 * if it is true, a `Date` if it is false or left out. The two report types tie this flag to the
 * matching callback type.
 */
import { TextColorEnum } from '@/ui/theme/textColors';

import type { DateTimeDialogSettings } from './dateTimeDialogTypes';
import { DateTimeField, type DateValue } from './DateTimeField';

interface CommonProps extends DateTimeDialogSettings {
  value?: DateValue;
  formatString?: string;
  isDisabled?: boolean;
  accessibilityLabelledBy?: string | string[];
  testID?: string;
}

interface DateReport {
  useUnixDate?: false;
  onChange?(date: Date): void;
}

interface UnixDateReport {
  /** Calls `onChange` with milliseconds since 1970. */
  useUnixDate: true;
  onChange?(milliseconds: number): void;
}

/** Accepts the props that an `InputBase` passes to its control. */
export type DatepickerProps = CommonProps & (DateReport | UnixDateReport);

/** A date field. Its dialog is always in Russian. */
export function Datepicker({
  formatString = 'dd.MM.yyyy',
  isDisabled = false,
  testID = '',
  ...props
}: DatepickerProps) {
  // Takes both props out of what is passed on to the field. The confirm handler reads them from
  // `props` instead, where checking `useUnixDate` also narrows the type of `onChange`.
  const { useUnixDate: _useUnixDate, onChange: _onChange, ...settings } = props;
  return (
    <DateTimeField
      locale="ru-RU"
      title="Выберите дату"
      confirmText="Готово"
      cancelText="Отмена"
      {...settings}
      mode="date"
      formatString={formatString}
      isDisabled={isDisabled}
      colorVariant={isDisabled ? 'secondary400' : TextColorEnum.Primary}
      testID={`${testID}.DATA_PICKER`}
      onConfirm={(date) => (props.useUnixDate ? props.onChange?.(date.getTime()) : props.onChange?.(date))}
    />
  );
}
