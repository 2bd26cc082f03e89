import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { useNetworkState } from '@/services/utils/useNetworkState';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Defs } from '@/ui/media/artwork/Defs';
import { useGradientId } from '@/ui/media/artwork/useGradientId';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useTelematicsFloatingButtons } from '../commands/buttons/commandRows';
import { ZavozTelematicsCommandButton } from '../commands/buttons/ZavozTelematicsCommandButton';
import { useIsServiceAvailable } from '../offline/serviceAvailability';

const HIDDEN_SHIFT = 30;
/** Below this opacity, the bar ignores touches. */
const MIN_TOUCHABLE_VISIBILITY = 0.3;

interface ZavozTelematicsFloatingButtonsProps {
  unitId: string;
  scrollOffsetSV: SharedValue<number>;
  carAnimationRangeSV: SharedValue<number>;
}

/** The main commands at the bottom of the screen. They fade out while the car scrolls out of view. */
export function ZavozTelematicsFloatingButtons({
  unitId,
  scrollOffsetSV,
  carAnimationRangeSV,
}: ZavozTelematicsFloatingButtonsProps) {
  const rows = useTelematicsFloatingButtons(unitId);
  const { isInternetReachable } = useNetworkState();
  const isServiceAvailable = useIsServiceAvailable();
  const { paddingBottom } = useSafeAreaStyles();
  const [isTouchable, setIsTouchable] = useState(true);

  const visibility = useDerivedValue(() =>
    clamp(1 - (2 * scrollOffsetSV.get()) / carAnimationRangeSV.get(), 0, 1),
  );
  const fading = useAnimatedStyle(() => ({
    opacity: visibility.get(),
    transform: [{ translateY: HIDDEN_SHIFT * (1 - visibility.get()) }],
  }));
  useAnimatedReaction(
    () => visibility.get() > MIN_TOUCHABLE_VISIBILITY,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsTouchable, now);
    },
  );

  // Without the service, the bar would cover the button that checks whether the service is back.
  if (isInternetReachable === false || !isServiceAvailable || !rows.length) return null;
  return (
    // Each child is animated separately: in the browser, an animated view does not support "box-none".
    <View style={[styles.bar, pointerEventsStyles['box-none'], paddingBottom]}>
      <Animated.View style={[StyleSheet.absoluteFill, pointerEventsStyles.none, fading]}>
        <Veil />
      </Animated.View>
      {rows.map((row) => (
        <Animated.View
          key={row.activateCommandKey}
          style={[!isTouchable && pointerEventsStyles.none, fading]}
        >
          <ZavozTelematicsCommandButton {...row} isOutOfReach={!isTouchable} />
        </Animated.View>
      ))}
    </View>
  );
}

function Veil() {
  const { secondary50 } = useAppTheme();
  const id = useGradientId()('veil');
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={secondary50} stopOpacity={0} />
          <Stop offset="1" stopColor={secondary50} stopOpacity={1} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 16,
    paddingTop: 24,
    // Without it, the buttons moved below the edge would make the whole page scrollable in a browser.
    overflow: 'hidden',
  },
});
