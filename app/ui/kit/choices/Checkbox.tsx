/*
 * Renders a checkbox whose tick comes from `value` alone. It holds no state, so a press only
 * reports the opposite value through `onChange`, and the box changes once the parent passes that
 * value back. `ChoicePressable` supplies the press area and the accessibility state, and the box,
 * children, label and error are laid out inside it, so a press on the label toggles too.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ChoicePressable } from './ChoicePressable';
import { choiceStyles } from './choiceStyles';

export interface CheckboxProps {
  value?: boolean | null;
  /** Called with the opposite of `value`. */
  onChange?: (value: boolean) => void;
  label?: string;
  /** Shown between the box and the label, inside a text. */
  children?: ReactNode;
  /**
   * Set this when `children` contains views or brings its own text component. A bare string needs
   * the default, because React Native accepts strings only inside a text.
   */
  doNotWrapChildrenWithText?: boolean;
  error?: string;
  errorStyle?: StyleProp<TextStyle>;
  isDisabled?: boolean;
  /** Shows the box at the right end. */
  isReverse?: boolean;
  /** Removes the bottom margin, because the group sets the spacing. */
  isGroup?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onBlur?: (event?: unknown) => void;
  testID?: string;
}

export function Checkbox({
  value,
  onChange,
  label,
  children,
  doNotWrapChildrenWithText = false,
  error,
  errorStyle,
  isDisabled = false,
  isReverse = false,
  isGroup = false,
  containerStyle,
  onBlur,
  testID,
}: CheckboxProps) {
  const themedStyles = useThemedStyles();
  // Null and undefined count as unticked, so the first press on a checkbox without a value reports
  // true.
  const isTicked = Boolean(value);
  // The start of a theme style key: ticked and enabled gives `primary400BGWithBorder`, unticked
  // and disabled gives `secondary500BC`.
  const color = isDisabled ? 'secondary500' : 'primary400';

  return (
    <ChoicePressable
      accessibilityRole="checkbox"
      isChosen={isTicked}
      isDisabled={isDisabled}
      testID={testID}
      style={[
        sharedLayoutStyles.rowCenter,
        !isGroup && sharedLayoutStyles.mb16,
        isReverse && choiceStyles.reverse,
        containerStyle,
      ]}
      onBlur={onBlur}
      onPress={() => onChange?.(!isTicked)}
    >
      <View
        style={[
          styles.box,
          themedStyles[isTicked ? (`${color}BGWithBorder` as const) : (`${color}BC` as const)],
        ]}
      >
        {isTicked && <Typography icon={IconEnum.Mark} colorVariant={TextColorEnum.Alternative} />}
      </View>
      {children && !doNotWrapChildrenWithText ? (
        <Typography style={styles.children}>{children}</Typography>
      ) : (
        children
      )}
      {!!label && (
        <Typography
          size={14}
          colorVariant={isDisabled ? TextColorEnum.Secondary : TextColorEnum.Primary}
          style={[choiceStyles.label, styles.label, isReverse && choiceStyles.reverseLabel]}
        >
          {label}
        </Typography>
      )}
      {!!error && (
        <Typography
          size={10}
          colorVariant="red300"
          accessibilityRole="alert"
          style={[styles.error, errorStyle]}
        >
          {error}
        </Typography>
      )}
    </ChoicePressable>
  );
}

/**
 * The error is positioned absolutely, 16 below the bottom edge, so that showing it does not move
 * the content. Outside a group it appears over the bottom margin.
 */
const styles = StyleSheet.create({
  box: { ...sharedLayoutStyles.center, width: 24, height: 24, borderWidth: 1, borderRadius: 4 },
  children: { flexShrink: 1, marginLeft: 12 },
  label: { paddingRight: 16 },
  error: { position: 'absolute', bottom: -16, left: 0 },
});
