/*
 * Plays a Lottie animation in the browser by letting lottie-web draw SVG into a plain `div`. One
 * effect loads the player, recolours the JSON and starts it; a change of any option destroys the
 * animation and starts a new one from the beginning.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { recolour } from './recolour';
import type { VectorAnimationProps } from './types';

/**
 * SVG terms for the two modes: "meet" shows the whole picture, "slice" fills the box and crops the
 * rest.
 */
const aspects = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' };

export function VectorAnimation({
  source,
  style,
  isLooping = true,
  speed = 1,
  resizeMode = 'contain',
  colorFilters,
}: VectorAnimationProps) {
  const container = useRef<HTMLDivElement>(null);
  // Compared as text, so an equal filter array created anew in each render does not restart the
  // animation. `source` is compared by identity and must stay the same object.
  const filtersKey = JSON.stringify(colorFilters ?? []);

  useEffect(() => {
    let item: AnimationItem | undefined;
    let isOver = false;
    const start = async () => {
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      // The effect may have been cleaned up during the import; starting now would leave an
      // animation that nothing destroys.
      if (isOver || !container.current) return;
      item = lottie.loadAnimation({
        container: container.current,
        renderer: 'svg',
        loop: isLooping,
        animationData: recolour(source, JSON.parse(filtersKey)),
        rendererSettings: { preserveAspectRatio: aspects[resizeMode] },
      });
      item.setSpeed(speed);
    };
    // If the player cannot be loaded, the space stays empty.
    start().catch(() => undefined);
    return () => {
      isOver = true;
      item?.destroy();
    };
  }, [filtersKey, isLooping, resizeMode, source, speed]);

  return (
    <View style={style}>
      <div ref={container} style={{ height: '100%', width: '100%' }} />
    </View>
  );
}
