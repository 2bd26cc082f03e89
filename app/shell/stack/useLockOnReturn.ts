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
 * Locks the app when the user returns after the unlock has expired, some hours after leaving. The open screens are
 * saved and restored after the unlock.
 */
export function useLockOnReturn(): void {
  const { isPinAuth, setIsPinAuth, checkIsPinExpired, setPinExpiration } = useAuth();
  const { readPermission } = useNotificationSettings();
  const { saveNavigationState } = useNavigationPersistence();
  // A ref, because the effect subscribes again whenever the sign-in state changes.
  const lastState = useRef(AppState.currentState);

  useEffect(() => {
    const lock = async () => {
      setIsPinAuth(false);
      // The keyboard would stay above the lock, with its suggestions, and type into the field below.
      Keyboard.dismiss();
      // The start-up checks the unlock when it ends; after a sign-out there is no user to unlock for.
      if (isBlocked('start', 'sign-out')) return;
      const wasLocked = isBlocked('lock');
      block('lock');
      // Overlays are closed and their callers notified first, so that whatever those open is below the lock.
      await wait(0);
      if (!wasLocked) await saveNavigationState();
      navigateTo('Lock');
    };

    const handleChange = (state: AppStateStatus) => {
      const previous = lastState.current;
      lastState.current = state;
      // The user may have changed the permission in the system's settings.
      readPermission();
      // Lock only an unlocked app: during the sign-up, users leave the app to pick a photo before they choose a PIN.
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
  }, [isPinAuth, setIsPinAuth, checkIsPinExpired, setPinExpiration, readPermission, saveNavigationState]);
}
