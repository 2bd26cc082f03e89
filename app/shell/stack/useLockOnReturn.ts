import { useEffect, useRef } from 'react';
import { AppState, type AppStateStatus, Keyboard } from 'react-native';

import { useNotificationSettings } from '@/features/support/notifications/NotificationSettingsProvider';
import { navigateTo } from '@/navigation/navigationRef';
import { useNavigationPersistence } from '@/navigation/useNavigationPersistence';
import { block, isBlocked } from '@/platform/uiBlockers';
import { unlockEndListeners } from '@/services/auth/sessionListeners';
import { useAuth } from '@/services/auth/useAuth';
import { wait } from '@/services/utils/wait';

/**
 * The unlock lasts while the app is in front and lapses some hours after it was left; whoever
 * comes back later meets the lock, and behind it the screen that was open.
 */
export function useLockOnReturn(isNavigationReady: boolean): void {
  const { isPinAuth, setIsPinAuth, checkIsPinExpired, setPinExpiration } = useAuth();
  const { readPermission } = useNotificationSettings();
  const { saveNavigationState } = useNavigationPersistence();
  // Survives the renewals of the subscription, which come with every change of the sign-in state.
  const lastState = useRef(AppState.currentState);

  useEffect(() => {
    if (!isNavigationReady) return undefined;

    const lock = async () => {
      setIsPinAuth(false);
      // It would stay over the lock, with its suggestions, and write into the field below.
      Keyboard.dismiss();
      // The start looks at the unlock when it ends, and a sign-out leaves nobody to unlock for.
      if (isBlocked('start', 'sign-out')) return;
      const wasLocked = isBlocked('lock');
      block('lock');
      // Whoever asked for an overlay hears its answer first, so that what the answer opens ends up under the lock.
      await wait(0);
      if (!wasLocked) await saveNavigationState();
      navigateTo('Lock');
    };

    const handleChange = (state: AppStateStatus) => {
      const previous = lastState.current;
      lastState.current = state;
      // The owner may have changed the permission in the system's settings.
      readPermission();
      // Only an unlocked app can lock: a new user chooses the PIN after the set-up, and picks photos before.
      if (!isPinAuth) return;

      const isAway = (value: AppStateStatus) => value === 'inactive' || value === 'background';
      if (isAway(previous) && state === 'active') checkIsPinExpired(undefined, () => void lock());
      else if (isAway(state)) setPinExpiration();
    };

    const subscription = AppState.addEventListener('change', handleChange);
    const stopListening = unlockEndListeners.add(() => isPinAuth && lock());
    return () => {
      subscription.remove();
      stopListening();
    };
  }, [
    isNavigationReady,
    isPinAuth,
    setIsPinAuth,
    checkIsPinExpired,
    setPinExpiration,
    readPermission,
    saveNavigationState,
  ]);
}
