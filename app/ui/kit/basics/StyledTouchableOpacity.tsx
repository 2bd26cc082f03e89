import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

export type StyledTouchableOpacityProps = ComponentProps<typeof TouchableOpacity>;

/** The pressable area of the app. One without a text of its own needs an `accessibilityLabel`. */
export function StyledTouchableOpacity({ style, ...touchableProps }: StyledTouchableOpacityProps) {
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      accessibilityRole="button"
      {...touchableProps}
      style={[styles.transparent, style]}
    />
  );
}

const styles = StyleSheet.create({ transparent: { backgroundColor: 'transparent' } });
