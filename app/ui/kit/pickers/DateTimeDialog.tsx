import { useDeferredValue } from 'react';
import DatePicker from 'react-native-date-picker';

import { useOverlayDoor } from '@/ui/kit/overlays/useOverlayDoor';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { DateTimeDialogProps } from './dateTimeDialogTypes';

/** The phone's wheels. */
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
  const isShown = useOverlayDoor(isOpen, onCancel, true);
  // Whenever one of the library's pickers is drawn anew it silences all others, so a closed one must not stay.
  // It needs one last render to take its dialog away.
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
