import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { State } from 'react-native-gesture-handler';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useSnapSheet } from './useSnapSheet';

const { ACTIVE } = State;
const UNSEEN_STEP = 0.01;

/**
 * The library learns of a snap point at the end of an animation, and a drag to the very top or bottom leaves none
 * to run. It would tell nobody, and go back to the former point with the next change of a height.
 */
export function useRestAfterDrag(onRest: (index: number) => void): void {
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
      // A list that the drag has gone on to scroll would be put back to its start by any move of the sheet.
      if (index < 0 || animatedScrollableState.get().contentOffsetY > 0) return;
      animatedPosition.set(animatedPosition.get() + UNSEEN_STEP);
      scheduleOnRN(snapToIndex, index);
    },
  );
}
