import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';

import { storage } from '@/services/storage/storage';
import { usePreventAndroidBackButton } from '@/ui/kit/overlays/usePreventAndroidBackButton';

/**
 * Keeps the screen on the stack whoever asks for its removal: the system's or the browser's Back, a gesture,
 * a link. Gives the function that the screen calls right before it leaves by itself. A sign-in that has
 * ended ends the hold, too.
 */
export function usePreventClosing(isEnabled = true): () => void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isReleased = useRef(false);

  useLayoutEffect(() => {
    if (!isEnabled) return undefined;
    return navigation.addListener('beforeRemove', (event) => {
      if (!isReleased.current && storage.getRefreshToken()) event.preventDefault();
    });
  }, [navigation, isEnabled]);

  // A screen that lies over this one keeps its way back.
  usePreventAndroidBackButton(undefined, isEnabled && isFocused);

  return () => {
    isReleased.current = true;
  };
}
