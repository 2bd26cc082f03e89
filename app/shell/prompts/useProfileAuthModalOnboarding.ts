import { useEffect } from 'react';

import { useProfileAuthModal } from '@/features/auth/useProfileAuthModal';
import { waitForStartupPromptCheck } from '@/navigation/gates';
import { storage } from '@/services/storage/storage';

import { whenTabsAreFocused } from './whenTabsAreFocused';

const isGuest = () => !storage.getAccessToken();

/** Tells guests once per start how to sign in again, when the tabs are focused. */
export function useProfileAuthModalOnboarding(): void {
  const showSignInNotice = useProfileAuthModal();

  useEffect(() => {
    let stop: (() => void) | undefined;
    let isOver = false;
    void waitForStartupPromptCheck().then(() => {
      if (isOver || !isGuest()) return;
      stop = whenTabsAreFocused(() => {
        if (isGuest()) showSignInNotice();
      });
    });
    return () => {
      isOver = true;
      stop?.();
    };
    // Runs once per start: the notice must not appear again while the app is running.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}
