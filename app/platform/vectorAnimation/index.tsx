/*
 * Plays a Lottie animation on the phone, starting it at once and handing the colour filters to the
 * native view, which applies them itself.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';

import type { VectorAnimationProps } from './types';

export const VectorAnimation = ({
  source,
  style,
  isLooping = true,
  speed = 1,
  resizeMode = 'contain',
  colorFilters,
}: VectorAnimationProps) => (
  <LottieView
    autoPlay
    colorFilters={colorFilters}
    loop={isLooping}
    resizeMode={resizeMode}
    source={source as AnimationObject}
    speed={speed}
    style={style}
  />
);
