/*
 * Fills the background of an indicator card with a colour gradient up to the fuel level. A new
 * `percent` starts a timed change of one shared value, from which two transforms follow: the outer
 * layer slides up and the inner one is squeezed to match.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { getFuelColors } from './indicatorRules';
import { INDICATOR_RADIUS } from './ZavozTelematicsIndicatorCard';

const FILL_DURATION_MS = 500;
const INSET = 4;

/** Keeps its last height while `percent` is NaN. */
export function FuelFill({ percent }: { percent: number }) {
  const height = useSharedValue(0);
  useEffect(() => {
    // Values outside 0 to 100 are clamped, so 130 fills the card and no more.
    if (!Number.isNaN(percent))
      height.set(withTiming(Math.min(Math.max(percent, 0), 100), { duration: FILL_DURATION_MS }));
  }, [height, percent]);
  // Animates transforms, not the height: a changing height would recalculate the layout in every frame.
  const rise = useAnimatedStyle(() => ({ transform: [{ translateY: `${100 - height.get()}%` }] }));
  // At 30 the layer is shifted down by 70% of its height and the gradient scaled to 0.3. Scaling
  // from the top edge fits the whole gradient into the visible 30%; another `transformOrigin`
  // would move it out of view.
  const squeeze = useAnimatedStyle(() => ({ transform: [{ scaleY: height.get() / 100 }] }));

  return (
    <View style={styles.clip}>
      <Animated.View style={[styles.fill, rise]}>
        <Animated.View style={[styles.colors, squeeze]}>
          <LinearGradient colors={getFuelColors(percent)} style={StyleSheet.absoluteFill} />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: {
    ...StyleSheet.absoluteFill,
    padding: INSET,
    paddingBottom: 0,
    borderRadius: INDICATOR_RADIUS,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  fill: {
    flex: 1,
    borderTopLeftRadius: INDICATOR_RADIUS,
    borderTopRightRadius: INDICATOR_RADIUS,
    overflow: 'hidden',
  },
  colors: { flex: 1, transformOrigin: 'center top' },
});
