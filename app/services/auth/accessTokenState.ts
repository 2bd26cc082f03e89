import { GeneralStorageKeysEnum, storage } from '@/services/storage/storage';

/** A token counts as expired this long before its real end, so that no request leaves with a dying one. */
const EARLY_RENEWAL = 5 * 60_000;

export interface AccessTokenState {
  token: string | null;
  /** Milliseconds since 1970; 0 while none is loaded. */
  expirationDate: number;
  /** The renewal that callers wait for. */
  tokenBeingUpdatedPromise: Promise<void> | null;
}

let signInCount = 0;

/** Grows with every sign-in of this run: what began earlier may not touch what came later. */
export const getSignInCount = (): number => signInCount;
export const countSignIn = (): void => {
  signInCount += 1;
};

const createEmptyState = (): AccessTokenState => ({
  token: null,
  expirationDate: 0,
  tokenBeingUpdatedPromise: null,
});

export const accessTokenState: AccessTokenState = createEmptyState();

export function resetAccessTokenState(): void {
  Object.assign(accessTokenState, createEmptyState());
}

/** Fills what is still empty from the stores. */
export function loadAccessTokenState(): void {
  accessTokenState.token ||= storage.getAccessToken() ?? null;
  accessTokenState.expirationDate ||=
    storage.general.getNumber(GeneralStorageKeysEnum.ACCESS_TOKEN_EXPIRE) ?? 0;
}

export const isTokenValid = (): boolean => Date.now() + EARLY_RENEWAL < accessTokenState.expirationDate;

/** The last minutes of a token: due for renewal, yet still accepted by the services. */
export const isTokenAccepted = (): boolean => Date.now() < accessTokenState.expirationDate;
