import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { getFuelColors } from './indicatorRules';
import { INDICATOR_RADIUS } from './ZavozTelematicsIndicatorCard';

const FILL_TIME = 500;
const INSET = 4;

/** Rises in its card up to the level, in per cent; while that is no number it stays where it was. */
export function FuelFill({ level }: { level: number }) {
  const height = useSharedValue(0);
  useEffect(() => {
    if (!Number.isNaN(level))
      height.set(withTiming(Math.min(Math.max(level, 0), 100), { duration: FILL_TIME }));
  }, [height, level]);
  // Moved and squeezed: a changing height would lay the screen out anew in every frame.
  const rise = useAnimatedStyle(() => ({ transform: [{ translateY: `${100 - height.get()}%` }] }));
  const squeeze = useAnimatedStyle(() => ({ transform: [{ scaleY: height.get() / 100 }] }));

  return (
    <View style={styles.clip}>
      <Animated.View style={[styles.fill, rise]}>
        <Animated.View style={[styles.colors, squeeze]}>
          <LinearGradient colors={getFuelColors(level)} style={StyleSheet.absoluteFill} />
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
