/*
 * Holds the sign-in state and publishes it through `AuthContext`, together with the operations
 * that change it. `handleChangeAuth` and `loadUserData` read the user from a token, store it and
 * report it to analytics; `handleLogout` resets the state once `signOut` has succeeded. Session
 * signals reach the same state: a session end runs the logout, a user change locks the app, and a
 * restored session refetches the active queries that failed. `isAuth` and `isPinAuth` are
 * independent, so signing in alone does not unlock the app.
 */
import { hashKey, useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useEffect, useMemo, useState } from 'react';

import { getCurrentRoute, navigateTo } from '@/navigation/navigationRef';
import { type PersistNavigation, useNavigationPersistence } from '@/navigation/useNavigationPersistence';
import { setCrashReportUser } from '@/platform/crashReports';
import { setAnalyticsUserId, setAnalyticsUserProfile } from '@/services/analytics/analyticsUser';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { AuthContext, type AuthContextValue, type UserData } from './authContext';
import { checkIsPinExpired, setPinExpiration } from './pinUnlock';
import {
  dealerSystemVisitListeners,
  sessionEndListeners,
  sessionRestoredListeners,
  userLeftListeners,
} from './sessionListeners';
import { clearServerData } from './signOut/clearServerData';
import { signOut } from './signOut/signOut';
import { readUserData } from './userData';

const SIGN_IN_ROUTES = ['LoginByPhone', 'SignUp', 'LoginByDealer'];

function reportUser(user: UserData): void {
  setAnalyticsUserId(user.sub);
  setAnalyticsUserProfile(user);
}

type SignInCheck = AuthContextValue['checkAuthOrNavigateToLogin'];

async function sendGuestToSignIn(
  saveNavigationState: PersistNavigation['saveNavigationState'],
  [showActionModal, name, params]: Parameters<SignInCheck>,
): Promise<void> {
  // Without a route name this passes a falsy value and leaves the return route to
  // `saveNavigationState`.
  const saveReturnRoute = () => saveNavigationState(name && { mixingRoutes: [{ name, params }] });

  // With this flag the guest stays on the current screen and sees a modal; the login opens only
  // from its `onClose`. The function returns without waiting for that.
  if (storage.general.getBoolean(GeneralStorageKeysEnum.IS_ONBOARDED_IGNORED)) {
    const { cancelText, submitText, text } = localizedStrings.onboarding.modal;
    const onClose = () => void saveReturnRoute().then(() => navigateTo('LoginByPhone'));
    const modal = { isTitleDisabled: true, isIconDisabled: true, text, buttonText: submitText, cancelText };
    showActionModal({ ...modal, onClose });
    return;
  }
  // A guest who is already signing in is not sent back to the onboarding, and the return route
  // saved earlier is kept.
  if (SIGN_IN_ROUTES.includes(getCurrentRoute()?.name ?? '')) return;
  await saveReturnRoute();
  navigateTo('Onboarding');
}

export function AuthProvider({ children }: { children: ReactNode }) {
  const [isAuth, setIsAuth] = useState<boolean | null>(null);
  const [isPinAuth, setIsPinAuth] = useState(false);
  const [userData, setUserData] = useState<UserData | null>(null);
  const client = useQueryClient();
  const { saveNavigationState } = useNavigationPersistence();

  // Crash reports name the user only while the app is unlocked: a stranger may hold a locked phone.
  const unlockedUser = isPinAuth ? userData : null;
  useEffect(() => {
    const { sub: id, ext } = unlockedUser ?? {};
    setCrashReportUser(id ? { id, email: ext?.email, userName: ext?.phone } : null);
  }, [unlockedUser]);

  // Depends on `client` alone, because React keeps state setters stable. The operations therefore
  // keep their identity when the state changes, and the logout listener below is not registered
  // again.
  const operations = useMemo(() => {
    const handleChangeAuth: AuthContextValue['handleChangeAuth'] = (isSignedIn) => {
      setIsAuth(isSignedIn);
      // Reads the user from the stored token. Passing false changes only `isAuth` and leaves
      // `userData` as it is.
      const user = isSignedIn && readUserData();
      if (!user) return;
      reportUser(user);
      setUserData(user);
    };

    const loadUserData: AuthContextValue['loadUserData'] = (token) => {
      try {
        const user = readUserData(token);
        if (!user) return undefined;
        // Comes before the comparison of traits, so a renewed token notifies too. The listeners
        // run later from a promise, and their errors do not reach this `catch`.
        if (user.ext?.ls) dealerSystemVisitListeners.notify();
        // A renewed token with the same traits keeps the old object, so that nothing re-renders.
        setUserData((current) =>
          current && hashKey([current.ext]) === hashKey([user.ext]) ? current : user,
        );
        reportUser(user);
        return user;
      } catch (failure) {
        aLogger.error(failure, 'Error while fetching user data from token');
        return undefined;
      }
    };

    const handleLogout = async () => {
      // A falsy result leaves the state and the cached queries untouched.
      if (!(await signOut())) return;
      setUserData(null);
      setIsPinAuth(false);
      setIsAuth(false);
      clearServerData(client);
    };

    return {
      handleChangeAuth,
      handleLogout,
      loadUserData,
      setIsPinAuth,
      checkIsPinExpired,
      setPinExpiration,
    };
  }, [client]);

  const { handleLogout } = operations;
  // `add` returns the function that removes the listener, which React then calls as the effect's
  // cleanup.
  useEffect(() => sessionEndListeners.add(handleLogout), [handleLogout]);
  useEffect(
    () =>
      sessionRestoredListeners.add(
        () =>
          void client.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' }),
      ),
    [client],
  );
  // Another user has signed in: lock the app. Going to the background extends an unlock, which would let them in
  // without a PIN of their own.
  useEffect(() => userLeftListeners.add(() => setIsPinAuth(false)), []);

  // Memoized: each new value re-renders more than a hundred components.
  const value = useMemo((): AuthContextValue => {
    // Null, the state before the start-up has read the tokens, counts as a guest here. A guest
    // gets false even after being sent to sign in, so the caller has to stop its action.
    const checkAuthOrNavigateToLogin: SignInCheck = async (...request) => {
      if (!isAuth) await sendGuestToSignIn(saveNavigationState, request);
      return !!isAuth;
    };
    return { ...operations, isAuth, isPinAuth, userData, checkAuthOrNavigateToLogin };
  }, [isAuth, isPinAuth, operations, saveNavigationState, userData]);
  return <AuthContext.Provider value={value}>{children}</AuthContext.Provider>;
}
