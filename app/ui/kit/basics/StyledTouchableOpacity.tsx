import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { getSelectedProps } from './selectedProps';

export type StyledTouchableOpacityProps = ComponentProps<typeof TouchableOpacity>;

/** The standard pressable. Without a text inside, it needs an `accessibilityLabel`. */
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
