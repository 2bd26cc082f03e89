import assert from 'node:assert/strict';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { VISIT_TO_RATE_ID } from '@sandbox/data/service/service';
import { type User, users } from '@sandbox/data/users';
import { getBuildSettings } from '@sandbox/settings';
import { TestClient } from '@sandbox/testing';

import { fillStores, type Journey } from './phone';

export type Account = Pick<User, 'id' | 'phone' | 'password'>;

interface SignInOptions {
  /** The owner of the seeds by default. */
  user?: Account;
  /** The PIN need not be entered at the start. */
  isUnlocked?: boolean;
}

const SIX_HOURS = 6 * 3_600_000;

function getTokens(sandboxUrl: string, { phone, password }: Account) {
  const redirectAddress = getBuildSettings(sandboxUrl).REACT_AUTH_REDIRECT_URL ?? '';
  return new TestClient(sandboxUrl, redirectAddress).signIn({ phone, password });
}

/**
 * Signs a user in past the screens: the app finds the tokens in its stores when it first opens. Gives the
 * access token, for requests of the journey's own.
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
    [`general:${PINCODE_EXPIRE_TIME}`]: isUnlocked ? Date.now() + SIX_HOURS : 0,
    // Else the app first asks for it.
    [`persist:dealerConfirmed_${user.id}`]: true,
    // Else its survey opens over the tabs whenever the visits arrive later than the cover leaves.
    [`general:${CHECKED_ONBOARDING_WORK_ORDER_ID}`]: VISIT_TO_RATE_ID,
  };
  await fillStores(page, entries);
  return tokens.access_token;
}

/** Asks the backend past the app: "GET" without a body, else "POST", unless `method` says otherwise. */
export type Ask = <Answer = unknown>(path: string, body?: unknown, method?: string) => Promise<Answer>;

export const askAs =
  (sandboxUrl: string, accessToken?: string): Ask =>
  async <Answer>(path: string, body?: unknown, method = body === undefined ? 'GET' : 'POST') => {
    const headers = accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
    const answer = await new TestClient(sandboxUrl, '').call(method, path, body, headers);
    assert.ok(answer.status < 400, `${method} ${path} answered ${answer.status}`);
    return answer.body as Answer;
  };

/** Asks as another user than the one who is signed in to the app. */
export const askAsUser = async ({ sandboxUrl }: Pick<Journey, 'sandboxUrl'>, user: Account): Promise<Ask> =>
  askAs(sandboxUrl, (await getTokens(sandboxUrl, user)).access_token);
