import { useBottomSheet } from '@gorhom/bottom-sheet';
import { createContext, useContext, useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { SnapSheetHandle } from './snapSheetTypes';

interface SurroundingSheet extends SnapSheetHandle {
  /** Counted in snap points, and between them while it moves: 0 is collapsed, -1 closed. */
  position: SharedValue<number>;
}

export const SnapSheetContext = createContext<SnapSheetHandle | null>(null);

/** For the content of a `SnapSheet`; it fails anywhere else. */
export function useSnapSheet(): SurroundingSheet {
  const { animatedIndex } = useBottomSheet();
  return { ...useContext(SnapSheetContext)!, position: animatedIndex };
}

/** Whether the surrounding sheet stands above its lowest snap point. */
export function useIsSheetRaised(): boolean {
  const { position } = useSnapSheet();
  const [isRaised, setIsRaised] = useState(false);
  useAnimatedReaction(
    // A spring comes to rest a hair beside its goal.
    () => position.get() > 0.01,
    (current, previous) => {
      if (current !== previous) scheduleOnRN(setIsRaised, current);
    },
    [position],
  );
  return isRaised;
}
