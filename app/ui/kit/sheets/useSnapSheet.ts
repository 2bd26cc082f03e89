import { useBottomSheet } from '@gorhom/bottom-sheet';
import { createContext, useContext, useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { SnapSheetHandle } from './snapSheetTypes';

interface SurroundingSheet extends SnapSheetHandle {
  /** The index of the snap point: 0 is collapsed, -1 closed. Fractional during a movement. */
  position: SharedValue<number>;
}

export const SnapSheetContext = createContext<SnapSheetHandle | null>(null);

/** Only for components inside a `SnapSheet`; throws elsewhere. */
export function useSnapSheet(): SurroundingSheet {
  const { animatedIndex } = useBottomSheet();
  return { ...useContext(SnapSheetContext)!, position: animatedIndex };
}

/** Whether the surrounding sheet is above its lowest snap point. */
export function useIsSheetRaised(): boolean {
  const { position } = useSnapSheet();
  const [isRaised, setIsRaised] = useState(false);
  useAnimatedReaction(
    // Not 0, because a spring animation does not end exactly at its target.
    () => position.get() > 0.01,
    (current, previous) => {
      if (current !== previous) scheduleOnRN(setIsRaised, current);
    },
    [position],
  );
  return isRaised;
}
