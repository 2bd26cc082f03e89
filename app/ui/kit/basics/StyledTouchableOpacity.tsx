import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { pressByEnter } from '@/ui/text/pressByEnter';

import { getSelectedProps } from './selectedProps';

export type StyledTouchableOpacityProps = ComponentProps<typeof TouchableOpacity>;

/** The standard pressable. Without a text inside, it needs an `accessibilityLabel`. */
export function StyledTouchableOpacity({
  style,
  'aria-selected': isSelected,
  ...touchableProps
}: StyledTouchableOpacityProps) {
  const { accessibilityRole, disabled, onPress } = touchableProps;
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      accessibilityRole="button"
      {...getSelectedProps(isSelected)}
      {...(accessibilityRole === 'link' && !disabled && onPress && pressByEnter(onPress))}
      {...touchableProps}
      style={[styles.transparent, style]}
    />
  );
}

const styles = StyleSheet.create({ transparent: { backgroundColor: 'transparent' } });
