import { useAuth } from '@/services/auth/useAuth';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

/** Wraps the press handler of an action that needs an account. Guests are asked to sign in instead. */
export function useAsMember() {
  const { checkAuthOrNavigateToLogin } = useAuth();
  const { showActionModal } = useActionCallback();
  return (action: () => unknown) => async () => {
    if (await checkAuthOrNavigateToLogin(showActionModal)) action();
  };
}
