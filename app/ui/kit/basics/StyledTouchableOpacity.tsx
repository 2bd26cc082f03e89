import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

export type StyledTouchableOpacityProps = ComponentProps<typeof TouchableOpacity>;

/** The pressable area of the app. One without a text of its own needs an `accessibilityLabel`. */
export function StyledTouchableOpacity({ style, ...touchableProps }: StyledTouchableOpacityProps) {
  // What the phone calls a selected button is a pressed one in the browser.
  const browserProps: object = { 'aria-pressed': touchableProps['aria-selected'] };
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      accessibilityRole="button"
      {...browserProps}
      {...touchableProps}
      style={[styles.transparent, style]}
    />
  );
}

const styles = StyleSheet.create({ transparent: { backgroundColor: 'transparent' } });
