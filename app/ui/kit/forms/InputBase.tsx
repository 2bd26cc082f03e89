/*
 * Draws the frame around a control and holds the state that its parts share: focus, password
 * visibility and two measured heights. Each render derives the icon, colors and label position
 * from that state and the props, packs what the control needs into one object and hands it to
 * `renderControl`. The control reports focus and blur through the same object, which raises or
 * lowers the label, while the layout callbacks supply the heights for the label's offset and the
 * space below the frame.
 */
import { type ReactElement, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { FieldGlyph } from './FieldGlyph';
import type { FieldControl, InputBaseProps } from './fieldTypes';
import { FloatingLabel } from './FloatingLabel';
import { Input, type InputProps } from './Input';
import { FIELD_HEIGHT } from './TextField';

/** The width of the icon, in which there is no text. */
const GLYPH_SPACE = 40;
/** The height of a one-line hint below the frame. */
const HINT_SPACE = 20;

// When a password is shown as text, the keyboard and the browser's spell checker would store it or send it away.
const passwordSettings = { autoCorrect: false, spellCheck: false } as const;

/**
 * The cast is needed because the frame accepts any value type, while this default control takes
 * only text or an amount.
 */
const renderInput = (control: unknown): ReactElement => <Input {...(control as InputProps)} />;

/**
 * The frame of a form field: label, icon, error and so on, without the control itself. Props that it does not know
 * are passed to the control and override its own.
 */
export function InputBase<Value = string>({
  renderControl = renderInput,
  getHasValue,
  value,
  onChange,
  onFocus,
  onBlur,
  isDisabled = false,
  isFixedHeight = true,
  isMaxHeight = false,
  isWhite = false,
  isWarning = false,
  isConfirmed = false,
  label,
  placeholder,
  type,
  icon,
  customIcon,
  iconColor,
  iconLabel = label,
  onIconClick,
  error,
  description,
  errorStyle,
  style,
  ...controlSettings
}: InputBaseProps<Value>) {
  const texts = useLocale().translations.screenReader;
  const theme = useAppTheme();
  // The label and the hint derive their ids from this one, so that the control can refer to them
  // and fields on the same screen do not mix.
  const id = useId();
  const [isFocused, setIsFocused] = useState(false);
  const [isRevealed, setIsRevealed] = useState(false);
  // Assumes a single line until the first layout is measured. The measured height is used only
  // when `isFixedHeight` is false.
  const [controlHeight, setControlHeight] = useState(FIELD_HEIGHT);
  const [hintHeight, setHintHeight] = useState(0);

  const isPassword = type === 'password';
  // Without `getHasValue`, an empty string, 0 and null all count as no value. A control whose
  // empty value is truthy, such as an empty array, needs `getHasValue`, or the label would stay
  // up.
  const isRaised = isFocused || (getHasValue?.(value) ?? Boolean(value));
  const hint = error || description;

  const passwordIcon = isRevealed ? IconEnum.EyeOpen : IconEnum.EyeClose;
  // The caller's icon comes first, then the eye of a password that has text, then the check mark.
  // A confirmed password with text therefore shows the eye, and an empty one the check mark.
  const glyph = icon || (isPassword && value ? passwordIcon : isConfirmed && IconEnum.Check);
  const endSpace = customIcon || glyph ? GLYPH_SPACE : 0;
  // Used only when the caller passes no `onIconClick`. For other types this is false, and
  // spreading it adds nothing, so the icon stays a decoration.
  const toggleProps = isPassword && {
    label: isRevealed ? texts.hidePassword : texts.showPassword,
    onPress: () => setIsRevealed(!isRevealed),
  };

  // `isWarning` changes colors only together with an error. On a white field the border ignores
  // both.
  const errorBorder = isWarning ? theme.red200 : theme.primary400;
  const plainBorder = error ? errorBorder : theme.secondary300;
  const plainLabelColor = isWhite ? TextColorEnum.Alternative : TextColorEnum.Secondary;
  const plainErrorColor = isWhite ? TextColorEnum.Alternative : 'red300';
  const plainGlyphColor = isWhite ? theme.altIcon : theme.secondary500;

  // The order matters: `controlSettings` comes last, so a caller's `autoCorrect`, for instance,
  // overrides the password setting. Props that the frame takes out by name, such as `onFocus`,
  // cannot be overridden this way.
  const control: FieldControl<Value> = {
    value,
    onChange,
    isDisabled,
    isFixedHeight,
    borderColor: isWhite ? theme.secondary100 : plainBorder,
    fontColor: isWhite ? theme.AlternativeText : theme.PrimaryText,
    secureTextEntry: isPassword && !isRevealed,
    ...(isPassword && passwordSettings),
    endSpace,
    // A label that has not moved up covers the placeholder.
    placeholder: label && !isRaised ? undefined : placeholder,
    accessibilityLabelledBy: label && `${id}label`,
    accessibilityHint: hint,
    ...{ 'aria-invalid': Boolean(error), 'aria-describedby': hint && `${id}hint` },
    // The caller gets the field's current value, not the event.
    onFocus: () => {
      onFocus?.(value);
      setIsFocused(true);
    },
    onBlur: () => {
      onBlur?.(value);
      setIsFocused(false);
    },
    ...controlSettings,
  };

  // The hint lies outside the layout, so the bottom margin reserves its space. A hint 14 high
  // needs 14 + 6 = 20, the minimum; one 30 high gives 36. An empty hint keeps the 20, so a short
  // error does not shift the fields below.
  return (
    <View
      style={[
        styles.frame,
        { marginBottom: Math.max(HINT_SPACE, hintHeight + 6) },
        isFixedHeight && styles.fixedHeight,
        isMaxHeight && styles.maxHeight,
        style,
      ]}
    >
      <View
        style={[styles.control, { pointerEvents: isDisabled ? 'none' : 'auto' }]}
        onLayout={({ nativeEvent }) => setControlHeight(nativeEvent.layout.height)}
      >
        {renderControl(control)}
      </View>
      {!!label && (
        <FloatingLabel
          id={`${id}label`}
          text={label}
          isRaised={isRaised}
          isFocused={isFocused}
          colorVariant={isDisabled ? 'secondary400' : plainLabelColor}
          controlHeight={isFixedHeight ? FIELD_HEIGHT : controlHeight}
          endSpace={endSpace}
        />
      )}
      {customIcon ? (
        <View style={styles.glyph}>{customIcon}</View>
      ) : (
        glyph && (
          <FieldGlyph
            icon={glyph}
            color={iconColor || (isConfirmed ? theme.green200 : plainGlyphColor)}
            {...(onIconClick ? { label: iconLabel, onPress: onIconClick } : toggleProps)}
            style={styles.glyph}
          />
        )
      )}
      <View
        nativeID={`${id}hint`}
        aria-live="polite"
        style={styles.hint}
        onLayout={({ nativeEvent }) => setHintHeight(nativeEvent.layout.height)}
      >
        {!!hint && (
          <Typography
            size={error ? 10 : 12}
            colorVariant={!error ? 'primary400' : isWarning ? 'red200' : plainErrorColor}
            style={errorStyle}
          >
            {hint}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * Label, icon and control are all placed from the bottom edge, so the icon stays beside the last
 * line when the control grows.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end' },
  fixedHeight: { height: 48 },
  maxHeight: { maxHeight: 140 },
  control: { flexGrow: 1, flexShrink: 1, justifyContent: 'flex-end' },
  glyph: { position: 'absolute', zIndex: 11, right: 8, bottom: 12 },
  hint: { position: 'absolute', top: '100%', left: 0, right: 0 },
});
