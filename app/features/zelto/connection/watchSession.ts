import { getSignInCount } from '@/services/auth/tokens/accessTokenState';
import { storage } from '@/services/storage/storage';

/** Gives the test, for after a wait, of whether the user who is signed in now still is. */
export function watchSession(): () => boolean {
  const signIns = getSignInCount();
  return () => getSignInCount() === signIns && !!storage.getRefreshToken();
}
