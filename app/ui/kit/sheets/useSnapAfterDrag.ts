import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { State } from 'react-native-gesture-handler';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useSnapSheet } from './useSnapSheet';

const { ACTIVE } = State;
const INVISIBLE_STEP = 0.01;

/**
 * Works around a fault of the library: it updates its snap point only at the end of an animation, but a drag to the
 * very top or bottom needs none. Then `onChange` is not called, and the sheet returns to the previous point when a
 * height changes.
 */
export function useSnapAfterDrag(onRest: (index: number) => void): void {
  const { snapToIndex } = useSnapSheet();
  const {
    animatedIndex,
    animatedPosition,
    animatedAnimationState,
    animatedScrollableState,
    animatedContentGestureState,
    animatedHandleGestureState,
  } = useBottomSheetInternal();

  useAnimatedReaction(
    () => animatedContentGestureState.get() === ACTIVE || animatedHandleGestureState.get() === ACTIVE,
    (isDragged, wasDragged) => {
      const index = animatedIndex.get();
      const isOnTheWay = animatedAnimationState.get().nextIndex !== undefined;
      if (isDragged || !wasDragged || isOnTheWay || !Number.isInteger(index)) return;
      scheduleOnRN(onRest, index);
      // Do not move the sheet when the drag has also scrolled its list, as that would reset the scroll position.
      if (index < 0 || animatedScrollableState.get().contentOffsetY > 0) return;
      animatedPosition.set(animatedPosition.get() + INVISIBLE_STEP);
      scheduleOnRN(snapToIndex, index);
    },
  );
}
