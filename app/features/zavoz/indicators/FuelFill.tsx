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
  const rise = useAnimatedStyle(() => ({ height: `${height.get()}%` }));

  return (
    <View style={styles.clip}>
      <Animated.View style={[styles.fill, rise]}>
        <LinearGradient colors={getFuelColors(level)} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    padding: INSET,
    paddingBottom: 0,
    borderRadius: INDICATOR_RADIUS,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  fill: { borderTopLeftRadius: INDICATOR_RADIUS, borderTopRightRadius: INDICATOR_RADIUS, overflow: 'hidden' },
});
