import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Follows an animated boolean in renders; false until its first change to true has been noticed. */
export function useSharedFlag(flag: SharedValue<boolean>): boolean {
  const [isSet, setIsSet] = useState(false);
  useAnimatedReaction(
    () => flag.get(),
    (value, previous) => {
      if (value !== (previous ?? false)) scheduleOnRN(setIsSet, value);
    },
    [flag],
  );
  return isSet;
}
