/*
 * Renders a multi-line text field in a box, with its label at the top and its error below. The
 * caller holds the text: `value` comes in, and edits go out through `onChange`. Unless the field
 * is disabled, the box claims taps and focuses the input through an inner ref. Ids with a common
 * prefix link the label and the error to the input for screen readers.
 */
import { type Ref, useId, useImperativeHandle, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { noFocusRing } from '@/ui/kit/basics/noFocusRing';
import { Typography } from '@/ui/kit/basics/Typography';
import { FontEnum } from '@/ui/theme/fonts';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { growingStyle } from './growingStyle';

export interface TextareaProps extends Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'onChange' | 'onFocus' | 'onBlur' | 'style'
> {
  ref?: Ref<TextInput>;
  /**
   * Null and undefined are shown as empty text, which keeps the input controlled.
   */
  value?: string | null;
  label?: string;
  /**
   * Also colours the border and marks the field as invalid for screen readers. An empty string
   * counts as no error.
   */
  error?: string;
  isDisabled?: boolean;
  onChange?(value: string): void;
  onFocus?: () => void;
  onBlur?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
}

export function Textarea({
  ref,
  value,
  label,
  error,
  isDisabled = false,
  onChange,
  onFocus,
  onBlur,
  containerStyle,
  style,
  ...inputProps
}: TextareaProps) {
  const { primary400, secondary500, PrimaryText, SecondaryText } = useAppTheme();
  // Unique for each instance, so several text areas on one screen do not share the ids of their
  // labels and errors.
  const id = useId();
  const input = useRef<TextInput>(null);
  // The box needs a ref of its own to focus the input, so the caller's ref is given the same
  // instance. The input is already mounted when this runs, hence the cast.
  useImperativeHandle(ref, () => input.current as TextInput);

  return (
    <View
      style={[styles.container, { borderColor: error ? primary400 : secondary500 }, containerStyle]}
      // Focuses the field on a tap anywhere in the box, as the text may be only one line high.
      onStartShouldSetResponder={() => !isDisabled}
      onResponderRelease={() => input.current?.focus()}
    >
      {!!label && (
        <Typography
          nativeID={`${id}label`}
          size={12}
          colorVariant={isDisabled ? 'secondary400' : 'SecondaryText'}
          numberOfLines={1}
          style={styles.label}
        >
          {label}
        </Typography>
      )}
      <TextInput
        multiline
        autoCapitalize="sentences"
        textAlignVertical="top"
        editable={!isDisabled}
        accessibilityLabelledBy={label && `${id}label`}
        accessibilityHint={error}
        {...{ 'aria-invalid': Boolean(error), 'aria-describedby': error && `${id}error` }}
        placeholderTextColor={SecondaryText}
        underlineColorAndroid="transparent"
        onChangeText={(text) => onChange?.(text)}
        {...inputProps}
        ref={input}
        value={value ?? ''}
        onFocus={() => onFocus?.()}
        onBlur={() => onBlur?.()}
        style={[styles.input, growingStyle, { color: isDisabled ? SecondaryText : PrimaryText }, style]}
      />
      <View nativeID={`${id}error`} aria-live="polite" style={styles.error}>
        {!!error && (
          <Typography size={10} colorVariant="red300">
            {error}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * The top padding of 36 leaves room for the label, which lies outside the layout flow. The error
 * hangs 20 below the box, so its appearance moves nothing, but the parent has to leave space for
 * it.
 */
const styles = StyleSheet.create({
  container: { maxHeight: 200, paddingTop: 36, paddingBottom: 8, borderBottomWidth: 1 },
  label: { position: 'absolute', top: 12, left: 0, right: 0, pointerEvents: 'none' },
  input: {
    flexShrink: 1,
    margin: 0,
    padding: 0,
    fontFamily: FontEnum.Regular,
    fontSize: 14,
    ...noFocusRing,
  },
  error: { position: 'absolute', bottom: -20, left: 0, right: 0 },
});
