import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';

import type { VectorAnimationProps } from './types';

export function VectorAnimation({
  source,
  style,
  isPlaying = true,
  isLooping = true,
  speed = 1,
  resizeMode = 'contain',
  colorFilters,
  onFinish,
}: VectorAnimationProps) {
  const view = useRef<LottieView>(null);
  useEffect(() => {
    if (isPlaying) view.current?.resume();
    else view.current?.pause();
  }, [isPlaying]);

  return (
    <LottieView
      autoPlay={isPlaying}
      colorFilters={colorFilters}
      loop={isLooping}
      onAnimationFinish={(isCancelled) => (isCancelled ? undefined : onFinish?.())}
      ref={view}
      resizeMode={resizeMode}
      source={source as AnimationObject}
      speed={speed}
      style={style}
    />
  );
}
