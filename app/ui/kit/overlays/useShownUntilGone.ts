import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { useSharedFlag } from './useSharedFlag';

/** For content that is mounted only while visible: from its opening until the end of its closing animation. */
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
