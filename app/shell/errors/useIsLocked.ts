import { checkIsPinAuthValid } from '@/services/auth/pinUnlock';
import { useAuth } from '@/services/auth/useAuth';

/**
 * Also checks whether the unlock has expired: the error screen has replaced the navigator, which usually does this.
 */
export function useIsLocked(): boolean {
  const { isAuth, isPinAuth } = useAuth();
  return !!isAuth && !(isPinAuth && checkIsPinAuthValid());
}
