import { checkIsPinAuthValid } from '@/services/auth/pinUnlock';
import { useAuth } from '@/services/auth/useAuth';

/** Looks at the unlock itself too: the error screen has replaced the navigator, which would notice its end. */
export function useIsLocked(): boolean {
  const { isAuth, isPinAuth } = useAuth();
  return !!isAuth && !(isPinAuth && checkIsPinAuthValid());
}
