import { StackActions } from '@react-navigation/native';
import { AxiosError } from 'axios';

import { waitForNavigationReady } from '@/navigation/gates';
import { getCurrentRoute, navigateTo, navigationRef } from '@/navigation/navigationRef';
import { withTabLock } from '@/platform/keyValueStore';
import { isBlocked, whenUnblocked } from '@/platform/uiBlockers';
import { withTimeout } from '@/platform/withTimeout';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import {
  accessTokenState,
  isTokenAccepted,
  isTokenValid,
  loadAccessTokenState,
  reloadAccessTokenState,
} from './accessTokenState';
import { sessionEndListeners, sessionRestoredListeners } from '../sessionListeners';
import { getSessionSignal } from './session';
import { getAccessTokenAndSave, isGrantRefused, isInvalidGrant } from './tokenExchange';
import { clearToken } from '../signOut/clearToken';

/** Requests stop waiting for a renewal after this time; the renewal itself continues. */
const RENEWAL_TIMEOUT_MS = 30_000;
const OUTAGE_RETRY_MS = 10_000;

const SIGN_IN_ROUTES = ['LoginByPhone', 'LoginByDealer'];

/** Params of the Logout screen after the server has ended the session. */
export const endedSessionParams = {
  returnScreen: 'LoginByPhone',
  returnParams: { isSessionEnded: true },
} as const;

/**
 * Returns the access token, renewed first if it is about to expire. Null only for guests: services treat a request
 * without a token as a guest's. Rejects with a network error if the token cannot be renewed.
 */
export const getAccessToken = (): Promise<string | null> => provideToken(false);

/**
 * Renews the access token even if it is still valid, because the server has changed its claims. Null if the renewal
 * fails.
 */
export const refreshAccessToken = (): Promise<string | null> => provideToken(true).catch(() => null);

async function provideToken(isForced: boolean): Promise<string | null> {
  loadAccessTokenState();
  const { token: oldToken, endedUnlocks } = accessTokenState;
  if (!oldToken) return null;
  if (!isForced && isTokenValid()) return oldToken;

  const session = getSessionSignal();
  await withTimeout(waitForRenewal(isForced), RENEWAL_TIMEOUT_MS, 'Access token renewal').catch(
    tryAgainLater,
  );

  // After a failed renewal, the old token may still be valid for some minutes.
  const { token } = accessTokenState;
  const isGoodEnough =
    isTokenAccepted() &&
    !(isForced && token === oldToken) &&
    session === getSessionSignal() &&
    endedUnlocks === accessTokenState.endedUnlocks;
  if (isGoodEnough) return token;
  if (!storage.getRefreshToken()) return null;
  throw new AxiosError('The access token could not be renewed', AxiosError.ERR_NETWORK);
}

async function waitForRenewal(isForced: boolean): Promise<void> {
  const running = accessTokenState.tokenBeingUpdatedPromise;
  if (running) await running;
  // No `await` between this check and the assignment in `startRenewal`, or two callers could both start a renewal.
  if (isForced || !running) await (accessTokenState.tokenBeingUpdatedPromise ?? startRenewal(isForced));
}

/** Only one renewal at a time, however slow: the server ends the session if a refresh token is sent twice. */
function startRenewal(isForced: boolean): Promise<void> {
  const session = getSessionSignal();
  const renewal = withTabLock('token renewal', async () => {
    reloadAccessTokenState();
    const isDoneByOtherTab = !isForced && isTokenValid();
    if (!session.aborted && !isDoneByOtherTab) await renew();
  }).finally(() => {
    // After another sign-in, the state may already contain a newer renewal.
    if (accessTokenState.tokenBeingUpdatedPromise === renewal)
      accessTokenState.tokenBeingUpdatedPromise = null;
  });
  accessTokenState.tokenBeingUpdatedPromise = renewal;
  return renewal;
}

let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Retries by timer: during an outage there may be no further request that would start a renewal. */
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
        // If the app is closed before `endSession`, the next start completes the sign-out.
        storage.general.set(GeneralStorageKeysEnum.IS_SIGNING_OUT, true);
        await clearToken();
        // The start-up sets the first screens and would remove a screen that is opened before.
        void Promise.all([waitForNavigationReady(), whenUnblocked('start')]).then(() =>
          endSession(isInvalidGrant(cause)),
        );
      } else {
        tryAgainLater();
      }
    }
  }
}

/** Shows that the user is signed out. After `invalid_grant`, the Logout screen leads to a new sign-in. */
function endSession(hasInvalidGrant: boolean): void {
  const route = getCurrentRoute()?.name ?? '';
  // A stored refresh token means that a user has signed in while the credentials were being deleted.
  if (route === 'Logout' || storage.getRefreshToken()) return;
  // Always leave the lock screen: without credentials nobody can unlock the app.
  const isLocked = isBlocked('lock');
  if (isLocked) navigationRef.dispatch(StackActions.popToTop());
  if (isLocked || (hasInvalidGrant && !SIGN_IN_ROUTES.includes(route))) {
    navigateTo('Logout', endedSessionParams);
  } else {
    sessionEndListeners.notify();
  }
}
