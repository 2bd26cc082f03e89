import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

/** A pressable area that draws its own answer to a press: its style and children may depend on `pressed`. */
export function PressableArea(props: ComponentProps<typeof Pressable>) {
  return <Pressable accessibilityRole="button" {...props} />;
}
