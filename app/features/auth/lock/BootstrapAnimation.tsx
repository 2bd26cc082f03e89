/*
 * Draws a layer of three lights that fades in once while the lights drift back and forth.
 * Positions and radii are computed from the screen size when the module loads, so a later size
 * change does not affect them. `LightSpot` turns each pair of ellipses into keyframes and receives
 * the common timing from here.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties, type CSSAnimationSettings } from 'react-native-reanimated';

import { entireScreenHeight as height, screenWidth as width } from '@/services/constants/layout';

import { type Ellipse, LightSpot } from './LightSpot';

/**
 * Both radii depend on the width alone: a screen 400 wide gives 220 and 169.4.
 */
const radiusX = 0.55 * width;
const radiusY = 0.77 * radiusX;

/** Each light moves between two positions. */
const lights: { from: Ellipse; to: Ellipse }[] = [
  {
    from: { x: -0.04 * width, y: 0.22 * height, radiusX, radiusY },
    to: { x: -0.04 * width - 45, y: 0.22 * height + 160, radiusX, radiusY },
  },
  {
    from: { x: 1.07 * width, y: 0.37 * height, radiusX, radiusY },
    to: { x: 1.07 * width + 55, y: 0.37 * height - 40, radiusX, radiusY },
  },
  {
    from: { x: 0.5 * width, y: 0.92 * height, radiusX, radiusY: radiusX },
    to: { x: 0.5 * width, y: 0.92 * height + 20, radiusX: radiusX + 160, radiusY: radiusX + 120 },
  },
];

/** The animated background of the lock screen. `memo` prevents a re-render for each entered digit. */
export const BootstrapAnimation = memo(function BootstrapAnimation() {
  // `styles`, `appearing` and `drifting` are declared further down; this works because the body
  // runs only on render, after the module has loaded.
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.background, appearing]}>
      {lights.map((light, index) => (
        <LightSpot key={index} {...light} motion={drifting} />
      ))}
    </Animated.View>
  );
});

/**
 * Shared by both animations, so the lights begin to move at the moment they begin to appear.
 */
const DELAY_MS = 300;

/**
 * `backwards` applies opacity 0 during the delay as well. Without it the lights would show for 300
 * ms, vanish and then fade in. They are fully visible after 2300 ms.
 */
const appearing = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 2000,
  animationDelay: DELAY_MS,
  animationFillMode: 'backwards',
} satisfies CSSAnimationProperties;
/**
 * `alternate` plays every second run in reverse, so a light returns smoothly in a cycle of 10
 * seconds instead of jumping back to `from` every 5.
 */
const drifting: CSSAnimationSettings = {
  animationDuration: 5000,
  animationDelay: DELAY_MS,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};

/**
 * The lights extend past the screen edges and are clipped here. Touches pass through to whatever
 * lies beneath the layer.
 */
const styles = StyleSheet.create({ background: { overflow: 'hidden', pointerEvents: 'none' } });
