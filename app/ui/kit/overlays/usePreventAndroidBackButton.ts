import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * Handles Android's back button instead of the navigator while enabled. The handler returns true if it has handled
 * the event; without a handler the button does nothing.
 */
export function usePreventAndroidBackButton(handler?: () => boolean, enabled = true): void {
  const handlePress = useEffectEvent(() => (handler ? handler() : true));
  useEffect(() => {
    if (!enabled) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handlePress());
    return () => subscription.remove();
  }, [enabled]);
}
