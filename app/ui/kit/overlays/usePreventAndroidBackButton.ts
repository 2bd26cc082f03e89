import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * Takes the system's back button away from the navigator while enabled. The handler tells by true that it
 * has dealt with the press; without one the press is swallowed.
 */
export function usePreventAndroidBackButton(handler?: () => boolean, enabled = true): void {
  const handlePress = useEffectEvent(() => (handler ? handler() : true));
  useEffect(() => {
    if (!enabled) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handlePress());
    return () => subscription.remove();
  }, [enabled]);
}
