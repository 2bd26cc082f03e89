import { useEffect, useEffectEvent } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { aLogger } from '@/services/logger/aLogger';

export const isStateActive = (state: AppStateStatus): boolean => state === 'active';

/**
 * Reports when the app comes to the foreground or leaves it. The app counts as being in the foreground at the first
 * render, so coming to the foreground after a start in the background is not reported.
 */
export function useAppRestoredFromBackground(
  onForeground?: () => void,
  onBackground?: () => void,
  { enableLogging = false } = {},
): void {
  const handleChange = useEffectEvent((last: AppStateStatus, state: AppStateStatus) => {
    if (enableLogging) aLogger.info(`App state changed from ${last} to ${state}`);
    if (isStateActive(last) === isStateActive(state)) return;
    if (isStateActive(state)) onForeground?.();
    else onBackground?.();
  });

  useEffect(() => {
    let last: AppStateStatus = 'active';
    const subscription = AppState.addEventListener('change', (state) => {
      handleChange(last, state);
      last = state;
    });
    return () => subscription.remove();
  }, []);
}
