import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';

import { storage } from '@/services/storage/storage';
import { usePreventAndroidBackButton } from '@/ui/kit/overlays/usePreventAndroidBackButton';

/**
 * Prevents closing the screen by the Back button of the system or browser, a gesture or a link. Returns a function that
 * the screen must call before it closes itself. Has no effect after a sign-out.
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

  // Only while focused: Back must work on a screen above this one.
  usePreventAndroidBackButton(undefined, isEnabled && isFocused);

  return () => {
    isReleased.current = true;
  };
}
