import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { VISIT_TO_RATE_ID } from '@sandbox/data/service';
import { type User, users } from '@sandbox/data/users';
import { getBuildSettings } from '@sandbox/settings';
import { TestClient } from '@sandbox/testing';

import type { Journey } from './journey';

interface SignInOptions {
  /** The owner of the seeds by default. */
  user?: Pick<User, 'id' | 'phone' | 'password'>;
  /** The PIN need not be entered at the start. */
  isUnlocked?: boolean;
}

const SIX_HOURS = 6 * 3_600_000;

/**
 * Signs a user in past the screens: the app finds the tokens in its stores when it first opens. Gives the
 * access token, for requests of the journey's own.
 */
export async function signIn(
  { page, sandboxUrl }: Pick<Journey, 'page' | 'sandboxUrl'>,
  { user = users[0]!, isUnlocked = false }: SignInOptions = {},
): Promise<string> {
  const redirectAddress = getBuildSettings(sandboxUrl).REACT_AUTH_REDIRECT_URL ?? '';
  const client = new TestClient(sandboxUrl, redirectAddress);
  const tokens = await client.signIn({ phone: user.phone, password: user.password });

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
  await page.addInitScript((values) => {
    // The blank first page has no stores. Later starts of the app find what the app itself has left.
    if (location.origin === 'null' || sessionStorage.getItem('isSignedIn')) return;
    sessionStorage.setItem('isSignedIn', 'true');
    Object.entries(values).forEach(([key, value]) => localStorage.setItem(key, JSON.stringify(value)));
  }, entries);
  return tokens.access_token;
}
