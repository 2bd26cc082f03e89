import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { useSharedFlag } from './useSharedFlag';

/** For content that exists only while it can be seen: from its opening until it has slid out. */
export function useShownUntilGone(isVisible: SharedValue<boolean>, onGone?: () => void) {
  const isOpen = useSharedFlag(isVisible);
  const [isGone, setIsGone] = useState(true);
  if (isOpen && isGone) setIsGone(false);

  const handleGone = () => {
    setIsGone(true);
    onGone?.();
  };
  return { isOpen, isGone, handleGone };
}
