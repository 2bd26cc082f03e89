import { StackActions } from '@react-navigation/native';
import { AxiosError } from 'axios';

import { waitForNavigationReady } from '@/navigation/gates';
import { getCurrentRoute, navigateTo, navigationRef } from '@/navigation/navigationRef';
import { withTabLock } from '@/platform/keyValueStore';
import { isBlocked, whenUnblocked } from '@/platform/uiBlockers';
import { withTimeout } from '@/platform/withTimeout';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import {
  accessTokenState,
  isTokenAccepted,
  isTokenValid,
  loadAccessTokenState,
  takeStoredToken,
} from './accessTokenState';
import { sessionEndListeners, sessionRestoredListeners } from '../sessionListeners';
import { getSessionSignal } from './session';
import { getAccessTokenAndSave, isGrantRefused, isInvalidGrant } from './tokenExchange';
import { clearToken } from '../signOut/clearToken';

/** After this, requests no longer wait for a renewal, which goes on. */
const RENEWAL_TIMEOUT_MS = 30_000;
const OUTAGE_RETRY_MS = 10_000;

const SIGN_IN_ROUTES = ['LoginByPhone', 'LoginByDealer'];

/** For the sign-out that follows an end by the server. */
export const endedSessionParams = {
  returnScreen: 'LoginByPhone',
  returnParams: { isSessionEnded: true },
} as const;

/**
 * The current access token, renewed first when it is about to expire. Null for a guest only: without a token, a service
 * would take the owner for one. Fails like a request without a connection while the token cannot be renewed.
 */
export const getAccessToken = (): Promise<string | null> => provideToken(false);

/**
 * A new access token, also when the present one is still good: for when the server has changed
 * what the token carries. Null when it could not be renewed.
 */
export const refreshAccessToken = (): Promise<string | null> => provideToken(true).catch(() => null);

async function provideToken(isForced: boolean): Promise<string | null> {
  loadAccessTokenState();
  const { token: present, endedUnlocks } = accessTokenState;
  if (!present) return null;
  if (!isForced && isTokenValid()) return present;

  const session = getSessionSignal();
  await withTimeout(waitForRenewal(isForced), RENEWAL_TIMEOUT_MS, 'Access token renewal').catch(
    tryAgainLater,
  );

  // A renewal that fails for lack of a connection leaves the present token, good for some minutes more.
  const { token } = accessTokenState;
  const isGoodEnough =
    isTokenAccepted() &&
    !(isForced && token === present) &&
    session === getSessionSignal() &&
    endedUnlocks === accessTokenState.endedUnlocks;
  if (isGoodEnough) return token;
  if (!storage.getRefreshToken()) return null;
  throw new AxiosError('The access token could not be renewed', AxiosError.ERR_NETWORK);
}

async function waitForRenewal(isForced: boolean): Promise<void> {
  const running = accessTokenState.tokenBeingUpdatedPromise;
  if (running) await running;
  // No waiting between this look and the registration in startRenewal: two callers must not both start one.
  if (isForced || !running) await (accessTokenState.tokenBeingUpdatedPromise ?? startRenewal(isForced));
}

/** One at a time, however slow: a refresh token that is sent twice looks stolen, and the server ends the session. */
function startRenewal(isForced: boolean): Promise<void> {
  const session = getSessionSignal();
  const renewal = withTabLock('token renewal', async () => {
    takeStoredToken();
    const isDoneByOtherTab = !isForced && isTokenValid();
    if (!session.aborted && !isDoneByOtherTab) await renew();
  }).finally(() => {
    // A user who has signed in meanwhile may have started another one.
    if (accessTokenState.tokenBeingUpdatedPromise === renewal)
      accessTokenState.tokenBeingUpdatedPromise = null;
  });
  accessTokenState.tokenBeingUpdatedPromise = renewal;
  return renewal;
}

let nextTry: ReturnType<typeof setTimeout> | undefined;

/** During an outage nobody may make another request, yet what has failed waits for the end of it. */
function tryAgainLater(): void {
  clearTimeout(nextTry);
  nextTry = setTimeout(async () => {
    await getAccessToken().catch(() => undefined);
    if (isTokenValid()) sessionRestoredListeners.notify();
  }, OUTAGE_RETRY_MS);
}

async function renew(): Promise<void> {
  const refreshToken = storage.getRefreshToken();
  const logId = `[${aLogger.createId()}] `;
  aLogger.info(`${logId}Need to refresh access token`);
  try {
    if (!refreshToken) throw new Error('No tokens or no refresh token fetched');
    await getAccessTokenAndSave({ refreshToken });
    aLogger.info(`${logId}Access token was refreshed`);
  } catch (failure) {
    const cause = failure instanceof Error ? failure.cause : undefined;
    if (storage.getRefreshToken() !== refreshToken) {
      aLogger.info(`${logId}The session has changed during the refresh`);
    } else {
      aLogger.error(failure, `${logId}Failed to refresh access token`);
      if (!refreshToken || isGrantRefused(cause)) {
        await clearToken();
        // The start-up chooses the first screens by itself, and would take away what was opened before.
        void Promise.all([waitForNavigationReady(), whenUnblocked('start')]).then(() =>
          endSession(isInvalidGrant(cause)),
        );
      } else {
        tryAgainLater();
      }
    }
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
