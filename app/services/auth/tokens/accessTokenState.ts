import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

/** Tokens are renewed this long before they expire, so that none expires while a request is on its way. */
const EARLY_RENEWAL_MS = 5 * 60_000;

export interface AccessTokenState {
  token: string | null;
  /** Milliseconds since 1970 by the device's clock, even if that is wrong; 0 until a token is loaded. */
  expirationDate: number;
  /** When the token was requested, by the same clock. */
  obtainedAt: number;
  /** The running renewal. */
  tokenBeingUpdatedPromise: Promise<void> | null;
  /** Counts renewals that have locked the app. Requests that waited for one fail: a stranger may have sent them. */
  endedUnlocks: number;
}

const createEmptyState = (): AccessTokenState => ({
  token: null,
  expirationDate: 0,
  obtainedAt: 0,
  tokenBeingUpdatedPromise: null,
  endedUnlocks: 0,
});

export const accessTokenState: AccessTokenState = createEmptyState();

export function resetAccessTokenState(): void {
  Object.assign(accessTokenState, createEmptyState());
}

/** Reads missing values from the storage. */
export function loadAccessTokenState(): void {
  const { ACCESS_TOKEN_EXPIRE, ACCESS_TOKEN_OBTAINED } = GeneralStorageKeysEnum;
  accessTokenState.token ||= storage.getAccessToken() ?? null;
  accessTokenState.expirationDate ||= storage.general.getNumber(ACCESS_TOKEN_EXPIRE) ?? 0;
  accessTokenState.obtainedAt ||= storage.general.getNumber(ACCESS_TOKEN_OBTAINED) ?? 0;
}

/** Another browser tab may have renewed the token. */
export function reloadAccessTokenState(): void {
  Object.assign(accessTokenState, { token: null, expirationDate: 0, obtainedAt: 0 });
  loadAccessTokenState();
}

/** A time before `obtainedAt` means that the clock was set back: `expirationDate` is then useless. */
export const isTokenValid = (): boolean =>
  Date.now() >= accessTokenState.obtainedAt &&
  Date.now() + EARLY_RENEWAL_MS < accessTokenState.expirationDate;

/** Also true in the last minutes of a token, when it must be renewed but services still accept it. */
export const isTokenAccepted = (): boolean => Date.now() < accessTokenState.expirationDate;
