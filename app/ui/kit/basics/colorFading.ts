import { Pressable } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

/** Animates colour changes of background and border. For the components from this file. */
export const colorFading: CSSTransitionProperties = {
  transitionProperty: ['backgroundColor', 'borderColor'],
  transitionDuration: 300,
  transitionTimingFunction: 'ease',
};

export const FadingView = Animated.View;
export const FadingPressable = Animated.createAnimatedComponent(Pressable);
