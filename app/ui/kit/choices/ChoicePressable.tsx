import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';

export interface ChoicePressableProps extends Omit<
  ComponentProps<typeof Pressable>,
  'style' | 'disabled' | 'onPress'
> {
  accessibilityRole: 'checkbox' | 'radio';
  isChosen: boolean;
  isDisabled?: boolean;
  activeOpacity?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The pressable area of checkboxes and radio buttons. */
export function ChoicePressable({
  isChosen,
  isDisabled = false,
  activeOpacity = 1,
  onPress,
  style,
  ...pressableProps
}: ChoicePressableProps) {
  // Browsers activate a button with the space bar, but not an element with the role of a checkbox.
  const keyProps: object = {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ' || event.target !== event.currentTarget || isDisabled) return;
      event.preventDefault();
      onPress?.();
    },
  };
  return (
    <Pressable
      hitSlop={UXTapZone}
      aria-checked={isChosen}
      aria-disabled={isDisabled}
      {...keyProps}
      {...pressableProps}
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    />
  );
}
