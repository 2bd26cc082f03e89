import { Pressable, View, type ViewStyle } from 'react-native';

// Browsers do it by themselves. Animated components would only cost time, which long lists do not have.
export const colorFading = {
  transitionProperty: 'background-color, border-color',
  transitionDuration: '300ms',
  transitionTimingFunction: 'ease',
} as ViewStyle;

export const FadingView = View;
export const FadingPressable = Pressable;
