import type { Ref } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';

import { noFocusRing } from '@/ui/kit/basics/noFocusRing';
import { FontEnum } from '@/ui/theme/fonts';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { focusNextField } from './focus/focusNextField';
import { growingStyle } from './growingStyle';

export const FIELD_HEIGHT = 42;

export interface TextFieldProps extends Omit<TextInputProps, 'onFocus' | 'onBlur' | 'style'> {
  ref?: Ref<TextInput>;
  onFocus?: () => void;
  onBlur?: () => void;
  isDisabled?: boolean;
  /** The colour of the bottom border. */
  borderColor?: string;
  fontColor?: string;
  isFixedHeight?: boolean;
  /** The width at the end of the line that other elements cover. */
  endSpace?: number;
  style?: StyleProp<TextStyle>;
}

/** The themed text field. With the return key "next", it focuses the next field unless the caller handles that. */
export function TextField({
  isDisabled = false,
  borderColor,
  fontColor,
  isFixedHeight = true,
  endSpace = 0,
  onFocus,
  onBlur,
  style,
  ...inputProps
}: TextFieldProps) {
  const { PrimaryText, SecondaryText, secondary300, secondary400 } = useAppTheme();
  const leadsOn = inputProps.returnKeyType === 'next' && !inputProps.onSubmitEditing;

  return (
    <TextInput
      editable={!isDisabled}
      placeholderTextColor={SecondaryText}
      underlineColorAndroid="transparent"
      submitBehavior={leadsOn ? 'submit' : undefined}
      {...inputProps}
      onSubmitEditing={leadsOn ? focusNextField : inputProps.onSubmitEditing}
      onFocus={() => onFocus?.()}
      onBlur={() => onBlur?.()}
      style={[
        styles.field,
        inputProps.multiline && growingStyle,
        isFixedHeight && styles.fixedHeight,
        {
          color: isDisabled ? secondary400 : fontColor || PrimaryText,
          borderColor: borderColor || secondary300,
          paddingEnd: endSpace,
        },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    margin: 0,
    paddingHorizontal: 0,
    paddingVertical: 8,
    borderBottomWidth: 1,
    backgroundColor: 'transparent',
    fontFamily: FontEnum.Regular,
    fontSize: 15,
    // The caret and the raised label already show the focus.
    ...noFocusRing,
  },
  fixedHeight: { height: FIELD_HEIGHT },
});
