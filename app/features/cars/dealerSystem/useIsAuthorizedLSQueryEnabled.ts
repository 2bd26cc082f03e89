import { useAuth } from '@/services/auth/useAuth';

/** Whether the dealer system knows the signed-in user; it refuses everybody else. */
export function useIsAuthorizedLSQueryEnabled(): boolean {
  const { isAuth, userData } = useAuth();
  return !!isAuth && !!userData?.ext?.ls;
}
