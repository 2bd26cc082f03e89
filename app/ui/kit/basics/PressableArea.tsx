import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

/** A pressable without a default pressed state: its style and children may be functions of `pressed`. */
export function PressableArea(props: ComponentProps<typeof Pressable>) {
  return <Pressable accessibilityRole="button" {...props} />;
}
