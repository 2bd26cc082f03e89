import type { AuthContextValue, UserData } from '@/services/auth/authContext';
import { checkIsPinAuthValid } from '@/services/auth/pinUnlock';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import type { InitialRoute } from './bootstrapState';

type Session = Pick<AuthContextValue, 'handleChangeAuth' | 'loadUserData' | 'setIsPinAuth'>;

/** Chooses the first screen from the stored tokens. A signed-in user starts locked until a valid unlock is found. */
export function chooseInitialRoute(session: Session): { route: InitialRoute; userData?: UserData } {
  const { accessToken, refreshToken } = storage.getTokens();
  if (!accessToken || !refreshToken) {
    // Guests get no lock, so a token left over from a sign-in must not be sent with their requests.
    storage.sessionToken.clear();
    session.handleChangeAuth(false);
    const isOnboardingUnwanted = storage.general.getBoolean(GeneralStorageKeysEnum.IS_ONBOARDED_IGNORED);
    return { route: isOnboardingUnwanted ? 'Tabs' : 'Onboarding' };
  }

  let userData: UserData | undefined;
  try {
    session.handleChangeAuth(true);
    userData = session.loadUserData();
    if (checkIsPinAuthValid()) {
      session.setIsPinAuth(true);
      return { route: 'Tabs', userData };
    }
  } catch (failure) {
    aLogger.error(failure, 'Error while checking auth state');
  }
  return { route: 'Lock', userData };
}
