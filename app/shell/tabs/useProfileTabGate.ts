/*
 * Builds a press listener that lets signed-in users through and stops a guest's tap, then starts
 * either the sign-in check or a notice, depending on a stored flag.
 */
import { useProfileAuthModal } from '@/features/auth/useProfileAuthModal';
import { useAuth } from '@/services/auth/useAuth';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

/** Guests who tap the Profile tab have to sign in first; then the tab opens. */
export function useProfileTabGate() {
  const { isAuth, checkAuthOrNavigateToLogin } = useAuth();
  const { showActionModal } = useActionCallback();
  const showSignInNotice = useProfileAuthModal();

  return (event: { preventDefault: () => void }) => {
    if (isAuth) return;
    // Cancels the navigator's own switch to the tab. Both branches below rely on it, so it has to
    // come before them.
    event.preventDefault();
    if (storage.general.getBoolean(GeneralStorageKeysEnum.PROFILE_AUTH_MODAL_ACCEPTED)) {
      void checkAuthOrNavigateToLogin(showActionModal, 'Profile');
    } else {
      showSignInNotice('Profile');
    }
  };
}
