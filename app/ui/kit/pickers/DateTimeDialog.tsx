import { useDeferredValue } from 'react';
import DatePicker from 'react-native-date-picker';

import { useRegisteredOverlay } from '@/ui/kit/overlays/useRegisteredOverlay';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { DateTimeDialogProps } from './dateTimeDialogTypes';

export function DateTimeDialog({
  mode,
  isOpen,
  date,
  minimumDate,
  maximumDate,
  minuteInterval,
  locale,
  title,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
  testID,
}: DateTimeDialogProps) {
  const { isLight, primary400 } = useAppTheme();
  const isShown = useRegisteredOverlay(isOpen, onCancel, true);
  // Unmounted while closed: whenever one of the library's pickers renders, it removes the listeners of all others.
  // One more render with `open={false}` is needed to close the native dialog.
  const wasShown = useDeferredValue(isShown);
  if (!isShown && !wasShown) return null;
  return (
    <DatePicker
      modal
      open={isShown}
      mode={mode}
      date={date}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      minuteInterval={minuteInterval}
      locale={locale}
      is24hourSource="locale"
      title={title}
      confirmText={confirmText}
      cancelText={cancelText}
      theme={isLight ? 'light' : 'dark'}
      buttonColor={primary400}
      onConfirm={onConfirm}
      onCancel={onCancel}
      testID={testID}
    />
  );
}
