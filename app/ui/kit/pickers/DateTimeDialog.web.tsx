/*
 * Lets the user choose a date or time with the browser's own input inside a dialog window. The
 * input is uncontrolled: its starting value and limits are computed once, the edited text stays in
 * the DOM, and React only keeps whether it is valid. Enter and the confirm button share one
 * function that reads the input and reports the result. Neither confirming nor cancelling closes
 * the dialog here; the owner does that through `isOpen`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { DialogWindow } from '@/ui/kit/overlays/DialogWindow';
import { FontEnum } from '@/ui/theme/fonts';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { DateTimeDialogProps } from './dateTimeDialogTypes';
import { fromNativeField, toNativeField } from './nativeFieldDates';

/** The browser's date or time input, in a dialog like that of the phone. */
export function DateTimeDialog(props: DateTimeDialogProps) {
  return (
    <DialogWindow isOpen={props.isOpen} style={styles.panel} onClose={props.onCancel}>
      <DialogContent {...props} />
    </DialogWindow>
  );
}

function DialogContent({
  title,
  confirmText,
  cancelText,
  testID,
  onConfirm,
  onCancel,
  ...settings
}: DateTimeDialogProps) {
  const { mode, date } = settings;
  const { PrimaryText, secondary300 } = useAppTheme();
  const field = useRef<HTMLInputElement>(null);
  // The initializer runs once per mount, so a new `date` or limit from a re-render does not
  // overwrite what the user has entered.
  const [{ value: initialValue, ...limits }] = useState(() => toNativeField(settings));
  const [isValid, setIsValid] = useState(true);

  const confirm = () => {
    const input = field.current;
    // Checked here as well as by the disabled button, because Enter does not go through the
    // button. An empty input or one outside its limits reports nothing.
    if (input?.value && input.validity.valid) onConfirm(fromNativeField(input.value, mode, date));
  };

  // A click anywhere on the input opens the browser's picker, not just a click on its icon.
  return (
    <>
      <Typography size={20} textAlign="center">
        {title}
      </Typography>
      <input
        ref={field}
        type={mode}
        aria-label={title}
        data-testid={testID}
        defaultValue={initialValue}
        {...limits}
        style={{ ...fieldStyle, color: PrimaryText, borderColor: secondary300 }}
        onClick={() => field.current?.showPicker()}
        onInput={({ currentTarget }) =>
          setIsValid(Boolean(currentTarget.value) && currentTarget.validity.valid)
        }
        onKeyDown={({ key }) => key === 'Enter' && confirm()}
      />
      <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap12]}>
        <ButtonWithText
          text={cancelText}
          styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
          style={sharedLayoutStyles.flexSameSize}
          onPress={onCancel}
        />
        <ButtonWithText
          text={confirmText}
          disabled={!isValid}
          style={sharedLayoutStyles.flexSameSize}
          onPress={confirm}
        />
      </View>
    </>
  );
}

/**
 * The shorthand must come before `borderBottomWidth`: it sets a solid style with no width on all
 * sides, and the next line then gives only the bottom a visible line.
 */
const fieldStyle = {
  padding: '8px 0',
  border: '0 solid',
  borderBottomWidth: 1,
  outline: 'none',
  background: 'none',
  fontFamily: FontEnum.Regular,
  fontSize: 20,
};

const styles = StyleSheet.create({ panel: { gap: 24, padding: 24 } });
