import assert from 'node:assert/strict';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { VISIT_TO_RATE_ID } from '@sandbox/data/service/service';
import { type User, users } from '@sandbox/data/users';
import { getBuildSettings } from '@sandbox/settings';
import { TestClient } from '@sandbox/testing';

import { fillStores, type Journey } from './phone';

export type Account = Pick<User, 'id' | 'phone' | 'password'>;

interface SignInOptions {
  /** The first seeded user by default. */
  user?: Account;
  /** Skips the PIN screen at start-up. */
  isUnlocked?: boolean;
}

const SIX_HOURS_MS = 6 * 3_600_000;

function getTokens(sandboxUrl: string, { phone, password }: Account) {
  const redirectAddress = getBuildSettings(sandboxUrl).REACT_AUTH_REDIRECT_URL ?? '';
  return new TestClient(sandboxUrl, redirectAddress).signIn({ phone, password });
}

/**
 * Signs a user in without the sign-in screens, by writing tokens into the app's stores before its first start.
 * Returns the access token for requests of the journey itself.
 */
export async function signIn(
  { page, sandboxUrl }: Pick<Journey, 'page' | 'sandboxUrl'>,
  { user = users[0]!, isUnlocked = false }: SignInOptions = {},
): Promise<string> {
  const tokens = await getTokens(sandboxUrl, user);

  const { ACCESS_TOKEN_EXPIRE, CHECKED_ONBOARDING_WORK_ORDER_ID, PINCODE_EXPIRE_TIME } =
    GeneralStorageKeysEnum;
  const entries = {
    'profile:access_token': tokens.access_token,
    'profile:refresh_token': tokens.refresh_token,
    [`general:${ACCESS_TOKEN_EXPIRE}`]: Date.now() + tokens.expires_in * 1000,
    [`general:${PINCODE_EXPIRE_TIME}`]: isUnlocked ? Date.now() + SIX_HOURS_MS : 0,
    // Otherwise, the app first asks to confirm the dealer.
    [`persist:dealerConfirmed_${user.id}`]: true,
    // Otherwise, the survey about this visit may open over the tabs.
    [`general:${CHECKED_ONBOARDING_WORK_ORDER_ID}`]: VISIT_TO_RATE_ID,
  };
  await fillStores(page, entries);
  return tokens.access_token;
}

/** Sends a request to the backend without the app. The default method is POST with a body and GET without one. */
export type CallApi = <Body = unknown>(path: string, body?: unknown, method?: string) => Promise<Body>;

export const createApiCaller =
  (sandboxUrl: string, accessToken?: string): CallApi =>
  async <Body>(path: string, body?: unknown, method = body === undefined ? 'GET' : 'POST') => {
    const headers = accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
    const response = await new TestClient(sandboxUrl, '').call(method, path, body, headers);
    assert.ok(response.status < 400, `${method} ${path} returned ${response.status}`);
    return response.body as Body;
  };

/** For requests of another user than the one who is signed in to the app. */
export const createApiCallerAs = async (
  { sandboxUrl }: Pick<Journey, 'sandboxUrl'>,
  user: Account,
): Promise<CallApi> => createApiCaller(sandboxUrl, (await getTokens(sandboxUrl, user)).access_token);
