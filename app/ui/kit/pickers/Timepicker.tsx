import { useLocale } from '@/services/locale/useLocale';

import type { DateTimeDialogSettings } from './dateTimeDialogTypes';
import { DateTimeField, type DateValue } from './DateTimeField';

/** Accepts the props that an `InputBase` passes to its control. */
export interface TimepickerProps extends DateTimeDialogSettings {
  value?: DateValue;
  /** Called with a full date that has the chosen time. */
  onChange?(value: Date): void;
  onCancel?: () => void;
  formatString?: string;
  isDisabled?: boolean;
  accessibilityLabelledBy?: string | string[];
  testID?: string;
}

export function Timepicker({
  onChange,
  formatString = 'HH:mm',
  minuteInterval = 15,
  ...settings
}: TimepickerProps) {
  const { common } = useLocale().translations;
  return (
    <DateTimeField
      locale="ru-RU"
      title={common.chooseTime}
      confirmText={common.apply}
      cancelText={common.cancel}
      {...settings}
      mode="time"
      formatString={formatString}
      minuteInterval={minuteInterval}
      onConfirm={(date) => onChange?.(date)}
    />
  );
}
