import type { AuthContextValue, UserData } from '@/services/auth/authContext';
import { checkIsPinAuthValid } from '@/services/auth/pinUnlock';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import type { InitialRoute } from './bootstrapState';

type Session = Pick<AuthContextValue, 'handleChangeAuth' | 'loadUserData' | 'setIsPinAuth'>;

/** Looks at the stored sign-in and chooses the first screen. A signed-in user is locked out until the unlock is proven valid. */
export function chooseInitialRoute(session: Session): { route: InitialRoute; userData?: UserData } {
  const { accessToken, refreshToken } = storage.getTokens();
  if (!accessToken || !refreshToken) {
    // A guest meets no lock, so nothing that is left of a sign-in may go with their requests.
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
