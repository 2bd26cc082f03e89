import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationSettings, useReducedMotion } from 'react-native-reanimated';
import Svg, { Circle, RadialGradient, Stop } from 'react-native-svg';

import { Defs } from '@/ui/media/artwork/Defs';
import { useGradientId } from '@/ui/media/artwork/useGradientId';

/**
 * Drawn small and stretched: a phone keeps every drawing as a bitmap of its size, and a soft light looks the
 * same either way.
 */
const DRAWN_SIZE = 160;

/** An ellipse, in pixels from the upper left corner of the screen. */
export interface Ellipse {
  x: number;
  y: number;
  radiusX: number;
  radiusY: number;
}

interface LightSpotProps {
  from: Ellipse;
  to: Ellipse;
  /** Says how the light moves between the two. */
  motion: CSSAnimationSettings;
}

const place = ({ x, y, radiusX, radiusY }: Ellipse) => [
  { translateX: x },
  { translateY: y },
  { scaleX: (2 * radiusX) / DRAWN_SIZE },
  { scaleY: (2 * radiusY) / DRAWN_SIZE },
];

/** A soft light that wanders over the ground of the lock and the greeting. */
export function LightSpot({ from, to, motion }: LightSpotProps) {
  const id = useGradientId();
  const isMotionReduced = useReducedMotion();
  const wandering = !isMotionReduced && {
    ...motion,
    animationName: { from: { transform: place(from) }, to: { transform: place(to) } },
  };
  return (
    <Animated.View style={[styles.spot, { transform: place(from) }, wandering]}>
      <Svg width={DRAWN_SIZE} height={DRAWN_SIZE} viewBox="0 0 2 2">
        <Defs>
          <RadialGradient id={id('light')} cx="0.5" cy="0.5" r="0.5">
            <Stop offset="0" stopColor="#1866B9" />
            <Stop offset="1" stopColor="#3B5D81" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={1} cy={1} r={1} fill={`url(#${id('light')})`} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  spot: {
    position: 'absolute',
    top: -DRAWN_SIZE / 2,
    left: -DRAWN_SIZE / 2,
    width: DRAWN_SIZE,
    height: DRAWN_SIZE,
    pointerEvents: 'none',
  },
});
