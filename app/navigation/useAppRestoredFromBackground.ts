import { useEffect, useEffectEvent } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { aLogger } from '@/services/logger/aLogger';

export const isStateActive = (state: AppStateStatus): boolean => state === 'active';

/**
 * Tells a component that the app has come to the front or has left it. The app counts as being in front when
 * the component first draws, so a start in the background is no return.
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
