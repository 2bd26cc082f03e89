import { StackActions } from '@react-navigation/native';
import { CanceledError } from 'axios';

import { waitForBootstrap, waitForNavigationReady } from '@/navigation/gates';
import { getCurrentRoute, navigateTo, navigationRef } from '@/navigation/navigationRef';
import { takeTurn } from '@/platform/keyValueStore';
import { isBlocked } from '@/platform/uiBlockers';
import { withTimeout } from '@/platform/withTimeout';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import { accessTokenState, isTokenAccepted, isTokenValid, loadAccessTokenState } from './accessTokenState';
import { sessionEndListeners } from '../sessionListeners';
import { getSessionSignal } from './session';
import { getAccessTokenAndSave, isGrantRefused, isInvalidGrant } from './tokenExchange';
import { clearToken } from '../signOut/clearToken';

/** After this the waiting callers give up; the renewal itself may still end well. */
const RENEWAL_LIMIT = 30_000;

const SIGN_IN_ROUTES = ['LoginByPhone', 'LoginByDealer'];

/** For the sign-out that follows an end by the server. */
export const endedSessionParams = {
  returnScreen: 'LoginByPhone',
  returnParams: { isSessionEnded: true },
} as const;

/**
 * The current access token, renewed first when it is about to expire; null when there is none.
 * Fails only when it waited for another caller's renewal and no accepted token is left after it.
 */
export const getAccessToken = (): Promise<string | null> => provideToken(false);

/**
 * A new access token, also when the present one is still good: for when the server has changed
 * what the token carries. Null when it could not be renewed.
 */
export const refreshAccessToken = (): Promise<string | null> => provideToken(true);

async function provideToken(isForced: boolean): Promise<string | null> {
  loadAccessTokenState();
  const present = accessTokenState.token;
  if (!present) return null;

  // A renewal that fails for lack of a connection leaves the present token, good for some minutes more; one
  // that ends late may have been overtaken by another of the same session.
  const session = getSessionSignal();
  const getTokenInPlace = () => {
    const { token } = accessTokenState;
    const isGoodEnough = isTokenAccepted() && !(isForced && token === present);
    return isGoodEnough && session === getSessionSignal() ? token : null;
  };

  const running = accessTokenState.tokenBeingUpdatedPromise;
  if (running) {
    try {
      await running;
    } catch (failure) {
      const token = getTokenInPlace();
      if (token) return token;
      throw failure;
    }
    if (!isForced || !accessTokenState.token) return accessTokenState.token;
  } else if (!isForced && isTokenValid()) {
    return present;
  }

  // No waiting between this look and the registration in startRenewal: two callers must not both start one.
  if (accessTokenState.tokenBeingUpdatedPromise) {
    await accessTokenState.tokenBeingUpdatedPromise;
    return accessTokenState.token;
  }
  return (await startRenewal()) ?? getTokenInPlace();
}

/** Gives null instead of failing: its caller started the renewal and is told by the missing token. */
function startRenewal(): Promise<string | null> {
  const session = getSessionSignal();
  // A refresh token that two tabs send looks stolen, and the server ends the session.
  const work = takeTurn('token renewal', async () => {
    if (session.aborted) throw new CanceledError();
    return renew();
  });
  const shared = withTimeout(work, RENEWAL_LIMIT, 'Access token renewal').then(() => undefined);
  accessTokenState.tokenBeingUpdatedPromise = shared;
  const free = () => {
    if (accessTokenState.tokenBeingUpdatedPromise === shared)
      accessTokenState.tokenBeingUpdatedPromise = null;
  };
  shared.then(free, free);
  return work.catch(() => null);
}

async function renew(): Promise<string> {
  const refreshToken = storage.getRefreshToken();
  const logId = `[${aLogger.createId()}] `;
  aLogger.info(`${logId}Need to refresh access token`);
  try {
    if (!refreshToken) throw new Error('No tokens or no refresh token fetched');
    const { token } = await getAccessTokenAndSave({ refreshToken });
    aLogger.info(`${logId}Access token was refreshed`);
    return token;
  } catch (failure) {
    const cause = failure instanceof Error ? failure.cause : undefined;
    if (storage.getRefreshToken() !== refreshToken) {
      aLogger.info(`${logId}The session has changed during the refresh`);
    } else {
      aLogger.error(failure, `${logId}Failed to refresh access token`);
      if (!refreshToken || isGrantRefused(cause)) {
        await clearToken();
        // The start-up chooses the first screens by itself, and would take away what was opened before.
        void Promise.all([waitForNavigationReady(), waitForBootstrap()]).then(() =>
          endSession(isInvalidGrant(cause)),
        );
      }
    }
    throw failure;
  }
}

/** Lets the screens know that nobody is signed in any more. A sign-in that was ended for good leads to a new one. */
function endSession(isEndedForGood: boolean): void {
  const route = getCurrentRoute()?.name ?? '';
  // A stored token means that somebody has signed in while the credentials were being cleared.
  if (route === 'Logout' || storage.getRefreshToken()) return;
  // Nobody is left to unlock the app for, whatever the reason.
  const isLocked = isBlocked('lock');
  if (isLocked) navigationRef.dispatch(StackActions.popToTop());
  if (isLocked || (isEndedForGood && !SIGN_IN_ROUTES.includes(route))) {
    navigateTo('Logout', endedSessionParams);
  } else {
    sessionEndListeners.notify();
  }
}
