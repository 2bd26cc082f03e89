import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { getSelectedProps } from './selectedProps';

export type StyledTouchableOpacityProps = ComponentProps<typeof TouchableOpacity>;

/** The pressable area of the app. One without a text of its own needs an `accessibilityLabel`. */
export function StyledTouchableOpacity({
  style,
  'aria-selected': isSelected,
  ...touchableProps
}: StyledTouchableOpacityProps) {
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      accessibilityRole="button"
      {...getSelectedProps(isSelected)}
      {...touchableProps}
      style={[styles.transparent, style]}
    />
  );
}

const styles = StyleSheet.create({ transparent: { backgroundColor: 'transparent' } });
