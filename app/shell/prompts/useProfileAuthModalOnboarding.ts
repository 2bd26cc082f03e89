import { useEffect } from 'react';

import { useProfileAuthModal } from '@/features/auth/useProfileAuthModal';
import { waitForStartupPromptCheck } from '@/navigation/gates';
import { storage } from '@/services/storage/storage';

import { whenTabsAreOnTop } from './whenTabsAreOnTop';

const isGuest = () => !storage.getAccessToken();

/** Tells a guest at every start how to get back into their account, once they see the tabs. */
export function useProfileAuthModalOnboarding(): void {
  const showSignInNotice = useProfileAuthModal();

  useEffect(() => {
    let stop: (() => void) | undefined;
    let isOver = false;
    void waitForStartupPromptCheck().then(() => {
      if (isOver || !isGuest()) return;
      stop = whenTabsAreOnTop(() => {
        if (isGuest()) showSignInNotice();
      });
    });
    return () => {
      isOver = true;
      stop?.();
    };
    // Belongs to the start: the notice does not come up again while the app runs.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}
