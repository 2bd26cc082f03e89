import axios, { isAxiosError } from 'axios';

import { isWebPage } from '@/services/backend/steps/rejectWebPages';
import { buildConfig } from '@/services/config/buildConfig';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { wait } from '@/services/utils/wait';

import { accessTokenState } from './accessTokenState';
import { changeSession } from './session';
import { getTokenClaims } from './tokenClaims';
import { endPinUnlock } from '../pinUnlock';
import { unlockEndListeners } from '../sessionListeners';
import { clearUserData } from '../signOut/clearUserData';

const ATTEMPTS = 4;
/** A dead connection must not hold the caller until the system gives it up, many minutes later. */
const ATTEMPT_TIME_LIMIT = 60_000;
/** The system sets a clock right now and then. */
const CLOCK_TOLERANCE = 120_000;

interface TokenResponse {
  access_token: string;
  refresh_token?: string;
  /** Seconds */
  expires_in: number;
}

interface ReceivedTokens extends TokenResponse {
  /** Milliseconds since 1970. A phone that sleeps meanwhile may have the answer long afterwards. */
  requestedAt: number;
}

export type TokenGrant = { refreshToken: string } | { code: string; state?: string };

export interface ExchangedToken {
  token: string;
  expirationDate: number;
}

/** The authorization server has judged the grant itself: no other attempt can succeed. */
export function isGrantRefused(failure: unknown): boolean {
  if (!isAxiosError(failure) || !failure.response) return false;
  const { data, status } = failure.response;
  // A firewall or a proxy on the way also says 403, yet knows no grants.
  if (isWebPage(data)) return false;
  return isInvalidGrant(failure) || (status >= 400 && status <= 403);
}

export const isInvalidGrant = (failure: unknown): boolean =>
  isAxiosError<{ error?: unknown } | undefined>(failure) && failure.response?.data?.error === 'invalid_grant';

function createForm(grant: TokenGrant): URLSearchParams {
  const form = new URLSearchParams();
  form.set('client_id', buildConfig.REACT_HYDRA_CLIENT_ID);
  form.set('redirect_uri', buildConfig.REACT_AUTH_REDIRECT_URL);
  if ('refreshToken' in grant) {
    if (!grant.refreshToken) throw new Error('No refresh token');
    form.set('grant_type', 'refresh_token');
    form.set('refresh_token', grant.refreshToken);
    return form;
  }
  const verifier = storage.codeVerifier.get();
  if (!verifier) throw new Error('Code verifier does not exist');
  form.set('grant_type', 'authorization_code');
  form.set('code', grant.code);
  form.set('code_verifier', verifier);
  return form;
}

// Not one of the backend's instances: their request steps ask for the very token that is fetched here.
async function requestTokens(
  grant: TokenGrant,
  form: URLSearchParams,
  isLate: () => boolean,
): Promise<ReceivedTokens> {
  const headers: Record<string, string> = { 'Content-Type': 'application/x-www-form-urlencoded' };
  if ('refreshToken' in grant) headers['X-Token'] = grant.refreshToken;

  for (let attempt = 1; ; attempt++) {
    const requestedAt = Date.now();
    try {
      const { data } = await axios.post<TokenResponse>(
        `${buildConfig.REACT_HYDRA_URL}/oauth2/token`,
        form.toString(),
        { headers, withCredentials: false, timeout: ATTEMPT_TIME_LIMIT },
      );
      if (!data?.access_token) throw new Error('The answer holds no access token');
      return { ...data, requestedAt };
    } catch (failure) {
      if (attempt === ATTEMPTS || isGrantRefused(failure)) throw failure;
      await wait(attempt * 1000);
      if (isLate()) throw failure;
    }
  }
}

/** Milliseconds that the server's clock is ahead of this device's: the token names its end by the former. */
const getClockOffset = (token: string | undefined, end = NaN): number =>
  (getTokenClaims(token)?.exp ?? NaN) * 1000 - end;

/** Tells it by the former token's end. Each end is taken so that a late answer never looks like a changed clock. */
const wasClockSetBack = ({ access_token, expires_in }: TokenResponse): boolean =>
  getClockOffset(access_token, Date.now() + expires_in * 1000) -
    getClockOffset(undefined, storage.general.getNumber(GeneralStorageKeysEnum.ACCESS_TOKEN_EXPIRE)) >
  CLOCK_TOLERANCE;

function keepTokens(grant: TokenGrant, answer: ReceivedTokens): ExchangedToken {
  const isRenewal = 'refreshToken' in grant;
  // A link opens the sign-in also while somebody is signed in.
  const previousUserId = isRenewal ? undefined : getTokenClaims()?.sub;
  if (previousUserId && previousUserId !== getTokenClaims(answer.access_token)?.sub) clearUserData();

  // Set back far enough, the clock would bring an unlock back to life that has ended.
  const mustLockAgain = isRenewal && wasClockSetBack(answer);
  const obtainedAt = answer.requestedAt;
  const expirationDate = obtainedAt + answer.expires_in * 1000;
  storage.general.set(GeneralStorageKeysEnum.ACCESS_TOKEN_EXPIRE, expirationDate);
  storage.general.set(GeneralStorageKeysEnum.ACCESS_TOKEN_OBTAINED, obtainedAt);
  if (!isRenewal) changeSession();
  // A server that does not rotate refresh tokens leaves the field out.
  storage.setTokens(answer.access_token, answer.refresh_token ?? (isRenewal ? grant.refreshToken : ''));
  Object.assign(accessTokenState, { token: answer.access_token, expirationDate, obtainedAt });
  if (!isRenewal) {
    // Whoever signs in during a slow sign-out stays.
    storage.general.delete(GeneralStorageKeysEnum.IS_SIGNING_OUT);
    // Nobody may wait for the former user's renewal any more.
    accessTokenState.tokenBeingUpdatedPromise = null;
  }
  if (mustLockAgain) {
    accessTokenState.endedUnlocks += 1;
    endPinUnlock();
    unlockEndListeners.notify();
  }
  return { token: answer.access_token, expirationDate };
}

let lastSignIn = 0;
let keptSignIn = 0;

/**
 * Exchanges a refresh token or an authorization code for tokens and keeps them, in the stores and in
 * memory. A late answer is dropped: to a renewal once the user has signed out or in anew, to a sign-in once
 * a later one has succeeded or the signal has withdrawn it.
 */
export async function getAccessTokenAndSave(
  grant: TokenGrant,
  signal?: AbortSignal,
): Promise<ExchangedToken> {
  const isSignIn = 'code' in grant;
  const usedVerifier = isSignIn ? storage.codeVerifier.get() : undefined;
  const order = isSignIn ? ++lastSignIn : 0;
  const isLate = () =>
    !!signal?.aborted || (isSignIn ? order < keptSignIn : grant.refreshToken !== storage.getRefreshToken());
  try {
    const form = createForm(grant);
    aLogger.debug('Get token', { grantType: form.get('grant_type') });
    const answer = await requestTokens(grant, form, isLate);
    if (isLate()) throw new Error('The session has changed in the meantime');
    const kept = keepTokens(grant, answer);
    if (isSignIn) keptSignIn = order;
    aLogger.info('Tokens are successfully stored to storage');
    return kept;
  } catch (cause) {
    const failure = new Error('Something went wrong on token exchange', { cause });
    aLogger.debugError(failure);
    throw failure;
  } finally {
    // A code is good for one exchange, and so is its verifier; a newer one belongs to the next sign-in.
    if (usedVerifier && storage.codeVerifier.get() === usedVerifier) storage.codeVerifier.clear();
  }
}
