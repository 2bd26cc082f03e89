import { useAuth } from '@/services/auth/useAuth';

/** Whether the account is linked to the dealer system, which rejects requests of all other users. */
export function useIsAuthorizedLSQueryEnabled(): boolean {
  const { isAuth, userData } = useAuth();
  return !!isAuth && !!userData?.ext?.ls;
}
