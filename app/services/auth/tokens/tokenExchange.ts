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
/** Without it, a dead connection would fail only after many minutes. */
const ATTEMPT_TIMEOUT_MS = 60_000;
/** The system corrects its clock automatically now and then. */
const CLOCK_TOLERANCE_MS = 120_000;

interface TokenResponse {
  access_token: string;
  refresh_token?: string;
  /** Seconds */
  expires_in: number;
}

interface ReceivedTokens extends TokenResponse {
  /** Milliseconds since 1970. If the phone sleeps meanwhile, the response arrives much later. */
  requestedAt: number;
}

export type TokenGrant = { refreshToken: string } | { code: string; state?: string };

export interface ExchangedToken {
  token: string;
  expirationDate: number;
}

/** The authorization server itself has rejected the grant: a retry cannot succeed. */
export function isGrantRefused(failure: unknown): boolean {
  if (!isAxiosError(failure) || !failure.response) return false;
  const { data, status } = failure.response;
  // A 403 with an HTML page comes from a firewall, not from the authorization server.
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

// Plain axios: the interceptors of the app's other instances would wait for the token that is requested here.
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
        { headers, withCredentials: false, timeout: ATTEMPT_TIMEOUT_MS },
      );
      if (!data?.access_token) throw new Error('The response has no access token');
      return { ...data, requestedAt };
    } catch (failure) {
      if (attempt === ATTEMPTS || isGrantRefused(failure)) throw failure;
      await wait(attempt * 1000);
      if (isLate()) throw failure;
    }
  }
}

/** How far the server's clock is ahead of the device's: `exp` is by the server's clock, `deviceEnd` by the device's. */
const getClockOffsetMs = (token: string | undefined, deviceEnd = NaN): number =>
  (getTokenClaims(token)?.exp ?? NaN) * 1000 - deviceEnd;

/** Compares the clock offsets of the new and the old token. A late response only makes the difference smaller. */
const wasClockSetBack = ({ access_token, expires_in }: TokenResponse): boolean =>
  getClockOffsetMs(access_token, Date.now() + expires_in * 1000) -
    getClockOffsetMs(undefined, storage.general.getNumber(GeneralStorageKeysEnum.ACCESS_TOKEN_EXPIRE)) >
  CLOCK_TOLERANCE_MS;

function saveTokens(grant: TokenGrant, response: ReceivedTokens): ExchangedToken {
  const isRenewal = 'refreshToken' in grant;
  // A link can open the sign-in while another user is signed in.
  const previousUserId = isRenewal ? undefined : getTokenClaims()?.sub;
  if (previousUserId && previousUserId !== getTokenClaims(response.access_token)?.sub) clearUserData();

  // Setting the clock back could make an expired PIN unlock valid again.
  const mustLockAgain = isRenewal && wasClockSetBack(response);
  const obtainedAt = response.requestedAt;
  const expirationDate = obtainedAt + response.expires_in * 1000;
  storage.general.set(GeneralStorageKeysEnum.ACCESS_TOKEN_EXPIRE, expirationDate);
  storage.general.set(GeneralStorageKeysEnum.ACCESS_TOKEN_OBTAINED, obtainedAt);
  if (!isRenewal) changeSession();
  // `refresh_token` is missing if the server does not rotate refresh tokens.
  storage.setTokens(response.access_token, response.refresh_token ?? (isRenewal ? grant.refreshToken : ''));
  Object.assign(accessTokenState, { token: response.access_token, expirationDate, obtainedAt });
  if (!isRenewal) {
    // Otherwise the next start would complete an interrupted sign-out and end this session.
    storage.general.delete(GeneralStorageKeysEnum.IS_SIGNING_OUT);
    // Requests must not wait for the renewal of the previous user.
    accessTokenState.tokenBeingUpdatedPromise = null;
  }
  if (mustLockAgain) {
    accessTokenState.endedUnlocks += 1;
    endPinUnlock();
    unlockEndListeners.notify();
  }
  return { token: response.access_token, expirationDate };
}

let lastSignIn = 0;
let lastSavedSignIn = 0;

/**
 * Exchanges a refresh token or an authorization code for tokens and stores them. Rejects if the response comes too
 * late: for a renewal, after a sign-out or another sign-in; for a sign-in, after a later one or when cancelled.
 */
export async function getAccessTokenAndSave(
  grant: TokenGrant,
  isCancelled = () => false,
): Promise<ExchangedToken> {
  const isSignIn = 'code' in grant;
  const usedVerifier = isSignIn ? storage.codeVerifier.get() : undefined;
  const order = isSignIn ? ++lastSignIn : 0;
  const isLate = () =>
    isCancelled() || (isSignIn ? order < lastSavedSignIn : grant.refreshToken !== storage.getRefreshToken());
  try {
    const form = createForm(grant);
    aLogger.debug('Get token', { grantType: form.get('grant_type') });
    const response = await requestTokens(grant, form, isLate);
    if (isLate()) throw new Error('The session has changed in the meantime');
    const saved = saveTokens(grant, response);
    if (isSignIn) lastSavedSignIn = order;
    aLogger.info('Tokens are successfully stored to storage');
    return saved;
  } catch (cause) {
    const failure = new Error('Something went wrong on token exchange', { cause });
    aLogger.debugError(failure);
    throw failure;
  } finally {
    // A code verifier works only once. A newer one belongs to the next sign-in.
    if (usedVerifier && storage.codeVerifier.get() === usedVerifier) storage.codeVerifier.clear();
  }
}
