import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { State } from 'react-native-gesture-handler';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const { ACTIVE } = State;

/** The library tells of a snap point at the end of an animation, and a drag to the very top or bottom leaves none to run. */
export function useRestAfterDrag(onRest: (index: number) => void): void {
  const { animatedIndex, animatedAnimationState, animatedContentGestureState, animatedHandleGestureState } =
    useBottomSheetInternal();
  useAnimatedReaction(
    () => {
      const isDragged =
        animatedContentGestureState.get() === ACTIVE || animatedHandleGestureState.get() === ACTIVE;
      const isOnTheWay = animatedAnimationState.get().nextIndex !== undefined;
      return isDragged || isOnTheWay ? undefined : animatedIndex.get();
    },
    (index, previous) => {
      const hasStopped = previous === undefined && index !== undefined;
      if (hasStopped && Number.isInteger(index)) scheduleOnRN(onRest, index);
    },
  );
}
