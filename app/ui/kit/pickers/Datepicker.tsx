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
  /** Report milliseconds since 1970. */
  useUnixDate: true;
  onChange?(milliseconds: number): void;
}

/** Takes the control record of an `InputBase`. */
export type DatepickerProps = CommonProps & (DateReport | UnixDateReport);

/** A date field. Its dialog speaks Russian in every language of the app. */
export function Datepicker({
  formatString = 'dd.MM.yyyy',
  isDisabled = false,
  testID = '',
  ...props
}: DatepickerProps) {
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
