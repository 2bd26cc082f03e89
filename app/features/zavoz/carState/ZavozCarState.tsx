import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { DynamicCarImage } from '@/features/zelto/carPictures/DynamicCarImage';

import { useZavozTelematicsState } from '../live/useZavozTelematicsState';
import { TelematicsStateEnum as State } from '../state/TelematicsStateEnum';

const LARGEST_SCALE = 1.5;

/** Memoized: most status messages do not change the doors. */
const Car = memo(DynamicCarImage);

interface ZavozCarStateProps {
  unitId: string;
  scrollOffsetSV: SharedValue<number>;
  /** Scroll distance over which the car shrinks to its normal size. */
  carAnimationRangeSV: SharedValue<number>;
}

export function ZavozCarState({ unitId, scrollOffsetSV, carAnimationRangeSV }: ZavozCarStateProps) {
  const state = useZavozTelematicsState(unitId);
  const isOpen = (code: State) => state.get(code) === 'OPEN';
  const shrinking = useAnimatedStyle(() => {
    const progress = Math.min(scrollOffsetSV.get() / carAnimationRangeSV.get(), 1);
    return { transform: [{ scale: LARGEST_SCALE - progress * (LARGEST_SCALE - 1) }] };
  });
  if (!state.size) return null;

  return (
    <Animated.View style={[styles.car, shrinking]}>
      <Car
        isVertical
        isDriverDoorOpened={isOpen(State.DoorFrontLeft)}
        isPassengerDoorOpened={isOpen(State.DoorFrontRight)}
        isLeftDoorOpened={isOpen(State.DoorBackLeft)}
        isRightDoorOpened={isOpen(State.DoorBackRight)}
        isHoodOpened={isOpen(State.Hood)}
        isTrunkDoorOpened={isOpen(State.DoorBoot)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // While enlarged, the car covers the next section, which must still receive taps.
  car: { marginTop: 4, zIndex: 1, transformOrigin: 'center top', pointerEvents: 'none' },
});
