import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

/** A token counts as expired this long before its real end, so that no request leaves with a dying one. */
const EARLY_RENEWAL = 5 * 60_000;

export interface AccessTokenState {
  token: string | null;
  /** Milliseconds since 1970 by this device's clock, however wrong that is; 0 while none is loaded. */
  expirationDate: number;
  /** When the token was asked for, by the same clock. */
  obtainedAt: number;
  /** The renewal that callers wait for. */
  tokenBeingUpdatedPromise: Promise<void> | null;
  /** Renewals that have locked the app. What waited for one of them may not be the owner's. */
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

/** Fills what is still empty from the stores. */
export function loadAccessTokenState(): void {
  const { ACCESS_TOKEN_EXPIRE, ACCESS_TOKEN_OBTAINED } = GeneralStorageKeysEnum;
  accessTokenState.token ||= storage.getAccessToken() ?? null;
  accessTokenState.expirationDate ||= storage.general.getNumber(ACCESS_TOKEN_EXPIRE) ?? 0;
  accessTokenState.obtainedAt ||= storage.general.getNumber(ACCESS_TOKEN_OBTAINED) ?? 0;
}

/** The stores hold another token than the memory: a tab of the browser has renewed it for all. */
export function takeStoredToken(): void {
  Object.assign(accessTokenState, { token: null, expirationDate: 0, obtainedAt: 0 });
  loadAccessTokenState();
}

/** A moment before the token was asked for means that the clock was set back since: nobody knows the end any more. */
export const isTokenValid = (): boolean =>
  Date.now() >= accessTokenState.obtainedAt && Date.now() + EARLY_RENEWAL < accessTokenState.expirationDate;

/** The last minutes of a token: due for renewal, yet still accepted by the services. */
export const isTokenAccepted = (): boolean => Date.now() < accessTokenState.expirationDate;
