import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import { recolour } from './recolour';
import type { VectorAnimationProps } from './types';

const aspects = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' };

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
  const container = useRef<HTMLDivElement>(null);
  const [player, setPlayer] = useState<AnimationItem>();
  const reportFinish = useEffectEvent(() => onFinish?.());
  const filtersKey = JSON.stringify(colorFilters ?? []);

  useEffect(() => {
    let item: AnimationItem | undefined;
    let isOver = false;
    const start = async () => {
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      if (isOver || !container.current) return;
      item = lottie.loadAnimation({
        container: container.current,
        renderer: 'svg',
        autoplay: false,
        loop: isLooping,
        animationData: recolour(source, JSON.parse(filtersKey)),
        rendererSettings: { preserveAspectRatio: aspects[resizeMode] },
      });
      item.addEventListener('complete', () => reportFinish());
      setPlayer(item);
    };
    // If the player cannot be loaded, the animation counts as finished, because screens wait for that.
    start().catch(() => reportFinish());
    return () => {
      isOver = true;
      item?.destroy();
      setPlayer(undefined);
    };
  }, [filtersKey, isLooping, resizeMode, source]);

  useEffect(() => {
    player?.setSpeed(speed);
    if (isPlaying) player?.play();
    else player?.pause();
  }, [isPlaying, player, speed]);

  return (
    <View style={style}>
      <div ref={container} style={{ height: '100%', width: '100%' }} />
    </View>
  );
}
