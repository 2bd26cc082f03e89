import { Pressable } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

/** Style of a component from here whose background and border shall change their colours smoothly. */
export const colorFading: CSSTransitionProperties = {
  transitionProperty: ['backgroundColor', 'borderColor'],
  transitionDuration: 300,
  transitionTimingFunction: 'ease',
};

export const FadingView = Animated.View;
export const FadingPressable = Animated.createAnimatedComponent(Pressable);
