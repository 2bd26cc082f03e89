import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The value of a boolean shared value as React state. Always false at the first render. */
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
