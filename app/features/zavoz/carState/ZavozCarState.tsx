import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { DynamicCarImage } from '@/features/zelto/carPictures/DynamicCarImage';

import { useZavozTelematicsState } from '../live/useZavozTelematicsState';
import { TelematicsStateEnum as State } from '../state/TelematicsStateEnum';

const LARGEST_SCALE = 1.5;

/** Most reports of the unit open and close nothing. */
const Car = memo(DynamicCarImage);

interface ZavozCarStateProps {
  unitId: string;
  scrollOffsetSV: SharedValue<number>;
  /** The car has its own size once the screen has scrolled so far. */
  carAnimationRangeSV: SharedValue<number>;
}

/** The car from above, with what stands open. It is enlarged while the screen is at its top. */
export function ZavozCarState({ unitId, scrollOffsetSV, carAnimationRangeSV }: ZavozCarStateProps) {
  const state = useZavozTelematicsState(unitId);
  const isOpen = (code: State) => state.get(code) === 'OPEN';
  const shrinking = useAnimatedStyle(() => {
    const way = Math.min(scrollOffsetSV.get() / carAnimationRangeSV.get(), 1);
    return { transform: [{ scale: LARGEST_SCALE - way * (LARGEST_SCALE - 1) }] };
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
  // Enlarged, it reaches over the next section, which must still take presses.
  car: { marginTop: 4, zIndex: 1, transformOrigin: 'center top', pointerEvents: 'none' },
});
