import { Pressable, View, type ViewStyle } from 'react-native';

// Browsers animate colours with CSS. Animated components would only slow down long lists.
export const colorFading = {
  transitionProperty: 'background-color, border-color',
  transitionDuration: '300ms',
  transitionTimingFunction: 'ease',
} as ViewStyle;

export const FadingView = View;
export const FadingPressable = Pressable;
