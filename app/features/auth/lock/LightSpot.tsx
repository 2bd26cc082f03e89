import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationSettings, useReducedMotion } from 'react-native-reanimated';
import Svg, { Circle, RadialGradient, Stop } from 'react-native-svg';

import { Defs } from '@/ui/media/artwork/Defs';
import { useGradientId } from '@/ui/media/artwork/useGradientId';

/**
 * Rendered small and scaled up to save memory: phones keep each SVG as a bitmap of its size. A blurred spot looks the
 * same.
 */
const SVG_SIZE = 160;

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
  /** Timing of the animation between `from` and `to`. */
  motion: CSSAnimationSettings;
}

const getTransform = ({ x, y, radiusX, radiusY }: Ellipse) => [
  { translateX: x },
  { translateY: y },
  { scaleX: (2 * radiusX) / SVG_SIZE },
  { scaleY: (2 * radiusY) / SVG_SIZE },
];

export function LightSpot({ from, to, motion }: LightSpotProps) {
  const id = useGradientId();
  const isMotionReduced = useReducedMotion();
  const animation = !isMotionReduced && {
    ...motion,
    animationName: { from: { transform: getTransform(from) }, to: { transform: getTransform(to) } },
  };
  return (
    <Animated.View style={[styles.spot, { transform: getTransform(from) }, animation]}>
      <Svg width={SVG_SIZE} height={SVG_SIZE} viewBox="0 0 2 2">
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
    top: -SVG_SIZE / 2,
    left: -SVG_SIZE / 2,
    width: SVG_SIZE,
    height: SVG_SIZE,
    pointerEvents: 'none',
  },
});
