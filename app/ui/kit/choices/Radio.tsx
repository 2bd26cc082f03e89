/*
 * Renders a single radio button whose dot follows `value`. The choice belongs to the parent: a
 * press calls `onClick`, also when the button is already chosen, and the dot moves once the parent
 * changes `value`. The only local state is whether the button is being pressed, which colours the
 * ring.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { BORDER_RADIUS_ROUND } from '@/services/constants/layout';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TextColorEnum } from '@/ui/theme/textColors';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ChoicePressable } from './ChoicePressable';
import { choiceStyles } from './choiceStyles';

export interface RadioProps {
  value?: boolean;
  /**
   * Receives no value, so the parent must know which option the button stands for.
   */
  onClick?: () => void;
  label?: string;
  accessibilityLabel?: string;
  /** Shown between the ring and the label. */
  children?: ReactNode;
  isDisabled?: boolean;
  /** Shows the ring at the right end. */
  isReverse?: boolean;
  labelColorVariant?: TextColorName;
  labelStyles?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * `isDisabled` has to stay before `labelColorVariant` in the parameter list, because defaults are
 * evaluated from left to right and the second one reads the first.
 */
export function Radio({
  value = false,
  onClick,
  label,
  accessibilityLabel,
  children,
  isDisabled = false,
  isReverse = false,
  labelColorVariant = isDisabled ? TextColorEnum.Secondary : TextColorEnum.Primary,
  labelStyles,
  style,
}: RadioProps) {
  const themedStyles = useThemedStyles();
  // Set and cleared by the press handlers that `ChoicePressable` passes on to its `Pressable`.
  // While true, the `primary400` border replaces the resting one.
  const [isPressed, setIsPressed] = useState(false);
  const restingBorder = isDisabled ? themedStyles.secondary300BC : themedStyles.secondary500BC;
  // Even when disabled, a chosen button keeps its dot, in a muted colour, so the choice stays
  // readable.
  const dotStyle = isDisabled ? themedStyles.secondary500BGWithBorder : themedStyles.primary400BGWithBorder;

  return (
    <ChoicePressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      isChosen={value}
      isDisabled={isDisabled}
      style={[sharedLayoutStyles.rowCenter, isReverse && choiceStyles.reverse, style]}
      onPress={onClick}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <View style={[choiceStyles.ring, isPressed ? themedStyles.primary400BC : restingBorder]}>
        {value && <View style={[styles.dot, dotStyle]} />}
      </View>
      {children}
      {!!label && (
        <Typography
          size={14}
          colorVariant={labelColorVariant}
          style={[choiceStyles.label, isReverse && choiceStyles.reverseLabel, labelStyles]}
        >
          {label}
        </Typography>
      )}
    </ChoicePressable>
  );
}

/**
 * The ring is 24 wide with a border of 1, so a dot of 14 leaves (22 - 14) / 2 = 4 on each side.
 */
const styles = StyleSheet.create({ dot: { width: 14, height: 14, borderRadius: BORDER_RADIUS_ROUND } });
