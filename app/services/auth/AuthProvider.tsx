import { hashKey, useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import { getCurrentRoute, navigateTo } from '@/navigation/navigationRef';
import { useNavigationPersistence } from '@/navigation/useNavigationPersistence';
import { setCrashReportUser } from '@/platform/crashReports';
import { setAnalyticsUserId, setAnalyticsUserProfile } from '@/services/analytics/analyticsUser';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { AuthContext, type AuthContextValue, type UserData } from './authContext';
import { checkIsPinExpired, setPinExpiration } from './pinUnlock';
import { dealerSystemVisitListeners, sessionEndListeners, userLeftListeners } from './sessionListeners';
import { clearServerData } from './signOut/clearServerData';
import { signOut } from './signOut/signOut';
import { readUserData } from './userData';

const SIGN_IN_ROUTES = ['LoginByPhone', 'SignUp', 'LoginByDealer'];

/** Tells every screen who is signed in and how fresh the PIN check is; signs out; sends guests to sign in. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const [isAuth, setIsAuth] = useState<boolean | null>(null);
  const [isPinAuth, setIsPinAuth] = useState(false);
  const [userData, setUserData] = useState<UserData | null>(null);
  const [token, setToken] = useState<string | null>(null);
  const client = useQueryClient();
  const { saveNavigationState } = useNavigationPersistence();

  // While the app is locked the phone may be in anybody's hands, so a crash then names nobody.
  const unlockedUser = isPinAuth ? userData : null;
  useEffect(() => {
    const { sub: id, ext } = unlockedUser ?? {};
    setCrashReportUser(id ? { id, email: ext?.email, userName: ext?.phone } : null);
  }, [unlockedUser]);

  const decode = (given?: string | null): UserData | undefined => {
    const source = given ?? storage.getAccessToken() ?? null;
    setToken(source);
    return readUserData(source);
  };

  const reportUser = (user: UserData) => {
    setAnalyticsUserId(user.sub);
    setAnalyticsUserProfile(user);
  };

  const handleChangeAuth = (isSignedIn: boolean) => {
    setIsAuth(isSignedIn);
    const user = isSignedIn && decode();
    if (!user) return;
    reportUser(user);
    setUserData(user);
  };

  const loadUserData: AuthContextValue['loadUserData'] = (given) => {
    try {
      const user = decode(given);
      if (!user) return undefined;
      if (user.ext?.ls) dealerSystemVisitListeners.notify();
      // Readers of the user do not see a renewed token that says the same.
      setUserData((current) => (current && hashKey([current.ext]) === hashKey([user.ext]) ? current : user));
      reportUser(user);
      return user;
    } catch (failure) {
      aLogger.error(failure, 'Error while fetching user data from token');
      return undefined;
    }
  };

  const checkAuthOrNavigateToLogin: AuthContextValue['checkAuthOrNavigateToLogin'] = async (
    showActionModal,
    routeName,
    routeParams,
  ) => {
    if (isAuth) return true;
    const saveReturnRoute = () =>
      saveNavigationState(routeName && { mixingRoutes: [{ name: routeName, params: routeParams }] });

    if (storage.general.getBoolean(GeneralStorageKeysEnum.IS_ONBOARDED_IGNORED)) {
      const { cancelText, submitText, text } = localizedStrings.onboarding.modal;
      const onClose = () => void saveReturnRoute().then(() => navigateTo('LoginByPhone'));
      const modal = { isTitleDisabled: true, isIconDisabled: true, text, buttonText: submitText, cancelText };
      showActionModal({ ...modal, onClose });
      return false;
    }
    if (SIGN_IN_ROUTES.includes(getCurrentRoute()?.name ?? '')) return false;
    await saveReturnRoute();
    navigateTo('Onboarding');
    return false;
  };

  const handleLogout = async () => {
    if (!(await signOut())) return;
    setUserData(null);
    setIsPinAuth(false);
    setIsAuth(false);
    setToken(null);
    clearServerData(client);
  };

  const handleSessionEnd = useEffectEvent(handleLogout);
  useEffect(() => sessionEndListeners.add(() => handleSessionEnd()), []);
  // Leaving the app prolongs an unlock: whoever signs in over this user would get one without ever choosing a PIN.
  useEffect(() => userLeftListeners.add(() => setIsPinAuth(false)), []);

  const actualizeToken = () => {
    const stored = storage.getAccessToken() ?? null;
    setToken(stored);
    return stored;
  };

  const value: AuthContextValue = {
    isAuth,
    isPinAuth,
    userData,
    token,
    checkAuthOrNavigateToLogin,
    setIsPinAuth,
    handleChangeAuth,
    handleLogout,
    loadUserData,
    checkIsPinExpired,
    setPinExpiration,
    actualizeToken,
  };
  return <AuthContext.Provider value={value}>{children}</AuthContext.Provider>;
}
