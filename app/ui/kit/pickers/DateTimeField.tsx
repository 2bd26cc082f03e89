/*
 * Shows a date or time as formatted text and opens a dialog when pressed. Only the open state
 * lives here; the value belongs to the owner, so the text changes when a new `value` comes in, not
 * at the confirmation itself. The value is parsed once per render, and the result serves both the
 * text and the dialog's starting date.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { FIELD_HEIGHT } from '@/ui/kit/forms/TextField';
import { TextColorEnum } from '@/ui/theme/textColors';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DateTimeDialog } from './DateTimeDialog';
import type { DateTimeDialogProps } from './dateTimeDialogTypes';

/** A timestamp in milliseconds, or a string that `Date` can parse. */
export type DateValue = Date | number | string | null;

/**
 * The field sets `isOpen` and `date` of the dialog itself. `onCancel` is declared again as
 * optional, because the field closes the dialog even if the owner does not listen.
 */
interface DateTimeFieldProps extends Omit<DateTimeDialogProps, 'isOpen' | 'date' | 'onCancel'> {
  onCancel?: () => void;
  value?: DateValue;
  formatString: string;
  isDisabled?: boolean;
  colorVariant?: TextColorName;
  accessibilityLabelledBy?: string | string[];
}

/**
 * 0 is kept as a timestamp although it is falsy. Null, undefined and an empty string give the
 * current time, and an unreadable string gives an invalid `Date`, which must be checked before
 * formatting, since `format` throws on it.
 */
const toDate = (value: DateValue | undefined) => (value || value === 0 ? new Date(value) : new Date());

/** An underlined text that opens the dialog to choose a date or time. */
export function DateTimeField({
  value,
  formatString,
  isDisabled = false,
  colorVariant = TextColorEnum.Primary,
  accessibilityLabelledBy,
  onConfirm,
  onCancel,
  ...dialogProps
}: DateTimeFieldProps) {
  const themedStyles = useThemedStyles();
  const textId = useId();
  const [isOpen, setIsOpen] = useState(false);

  const date = toDate(value);
  const rawText = typeof value === 'string' ? value : '';
  // With "dd.MM.yyyy", 1 January 2030 becomes "01.01.2030", while a string that cannot be parsed
  // is shown as it is. Null or undefined gives no text, although `date` is then the current time.
  const text = value && (isValid(date) ? format(date, formatString) : rawText);

  // The label's id comes before that of the text, so a screen reader can read both; `flat` allows
  // for one label id or several.
  return (
    <>
      <StyledTouchableOpacity
        accessibilityLabelledBy={accessibilityLabelledBy && [accessibilityLabelledBy, textId].flat()}
        activeOpacity={1}
        disabled={isDisabled}
        style={[styles.field, themedStyles.secondary300BC]}
        onPress={() => setIsOpen(true)}
      >
        {!!text && (
          <Typography nativeID={textId} size={14} colorVariant={colorVariant}>
            {text}
          </Typography>
        )}
      </StyledTouchableOpacity>
      <DateTimeDialog
        {...dialogProps}
        isOpen={isOpen}
        date={isValid(date) ? date : new Date()}
        onConfirm={(chosen) => {
          setIsOpen(false);
          onConfirm(chosen);
        }}
        onCancel={() => {
          setIsOpen(false);
          onCancel?.();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Fills the surrounding frame, so that a tap anywhere opens the dialog.
  field: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    minHeight: FIELD_HEIGHT,
    paddingBottom: 8,
    borderBottomWidth: 1,
  },
});
