import axios, { AxiosError, type AxiosAdapter, type InternalAxiosRequestConfig } from 'axios';

import { finishNavigationReadyPromise } from '@/navigation/gates';
import { navigateTo, navigationRef } from '@/navigation/navigationRef';
import * as keyValueStore from '@/platform/keyValueStore';
import { block, unblock } from '@/platform/uiBlockers';
import { createHttpInstance } from '@/services/backend/createHttpInstance';
import { hasNoResponse } from '@/services/errors/hasNoResponse';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { getAccessToken, refreshAccessToken } from './accessTokens';
import { resetAccessTokenState } from './accessTokenState';
import { authInterceptor } from './authInterceptor';
import { checkIsPinAuthValid, setPinExpiration } from '../pinUnlock';
import { sessionEndListeners, sessionRestoredListeners } from '../sessionListeners';
import { getAccessTokenAndSave } from './tokenExchange';
import { clearToken } from '../signOut/clearToken';
import { syncBrowserTabs } from '../syncBrowserTabs';

const mockRoute = { name: 'Garage' };
jest.mock('@/navigation/navigationRef', () => ({
  getCurrentRoute: () => mockRoute,
  navigateTo: jest.fn(),
  navigationRef: { dispatch: jest.fn() },
}));

type MockResponse = { status: number; data?: unknown } | 'no network';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const OLD = { access: 'old-access-9Kx2Lq7Zp4', refresh: 'old-refresh-7Yt3Mw8Qa1' };
const NEW = { access: 'new-access-5Rb6Vn2Jd9', refresh: 'new-refresh-4Hs8Ce3Ux6' };
const granted = (tokens = NEW): MockResponse => ({
  status: 200,
  data: { access_token: tokens.access, refresh_token: tokens.refresh, expires_in: 3600 },
});

const NOT_RENEWED = 'The access token could not be renewed';
const getMessage = (failure: Error) => failure.message;

const tokenRequests: InternalAxiosRequestConfig[] = [];
let respondToTokenRequest: () => MockResponse | Promise<MockResponse>;

const adapter: AxiosAdapter = async (config) => {
  tokenRequests.push(config);
  const response = await respondToTokenRequest();
  if (response === 'no network') throw new AxiosError('Network Error', 'ERR_NETWORK', config);
  const axiosResponse = { ...response, data: response.data, statusText: '', headers: {}, config };
  if (response.status < 300) return axiosResponse;
  throw new AxiosError('Refused', 'ERR_BAD_REQUEST', config, null, axiosResponse);
};

function signInWith(tokens: typeof OLD, lifeLeft: number) {
  storage.setTokens(tokens.access, tokens.refresh);
  storage.general.set(GeneralStorageKeysEnum.ACCESS_TOKEN_EXPIRE, Date.now() + lifeLeft);
}

const log: unknown[] = [];
aLogger.subscribe((entry) => {
  log.push(entry);
  return undefined;
});

const handleSessionEnd = jest.fn();
sessionEndListeners.add(handleSessionEnd);

finishNavigationReadyPromise();
const originalAdapter = axios.defaults.adapter;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  axios.defaults.adapter = adapter;
  tokenRequests.length = 0;
  log.length = 0;
  mockRoute.name = 'Garage';
  respondToTokenRequest = () => granted();
  storage.clearTokens();
  storage.general.clearAll();
  resetAccessTokenState();
});

afterEach(() => {
  const written = JSON.stringify(log, (_, value) =>
    value instanceof Error ? { message: value.message, stack: value.stack, cause: value.cause } : value,
  );
  for (const secret of [...Object.values(OLD), ...Object.values(NEW)]) expect(written).not.toContain(secret);
  axios.defaults.adapter = originalAdapter;
  jest.useRealTimers();
});

test('an access token without a refresh token is not used', async () => {
  signInWith(OLD, HOUR);
  storage.clearToken('refresh_token');
  expect(await getAccessToken()).toBeNull();
  expect(tokenRequests).toHaveLength(0);
});

test('ten requests with an expired token cause one renewal and all carry the new token', async () => {
  signInWith(OLD, -MINUTE);
  const sent: unknown[] = [];
  const instance = createHttpInstance([authInterceptor]);
  instance.defaults.adapter = async (config) => {
    sent.push(config.headers.get('Authorization'));
    return { status: 200, data: null, statusText: '', headers: {}, config };
  };
  await Promise.all(Array.from({ length: 10 }, () => instance.get('/anything')));

  expect(sent).toEqual(Array(10).fill(`Bearer ${NEW.access}`));
  expect(tokenRequests).toHaveLength(1);
  expect(tokenRequests[0]?.headers.get('X-Token')).toBe(OLD.refresh);
  expect(storage.getTokens()).toEqual({ accessToken: NEW.access, refreshToken: NEW.refresh });
});

test.each([
  [5 * MINUTE, 1],
  [5 * MINUTE + 1, 0],
])('a token with %i ms to live causes %i renewals', async (lifeLeft, renewals) => {
  signInWith(OLD, lifeLeft);
  expect(await getAccessToken()).toBe(renewals ? NEW.access : OLD.access);
  expect(tokenRequests).toHaveLength(renewals);
});

test.each([
  ['ahead', HOUR],
  ['behind', -HOUR],
])('a clock that is %s causes no extra renewals; correcting it causes one', async (_, error) => {
  const rightTime = Date.now();
  jest.setSystemTime(rightTime + error);
  signInWith(OLD, -MINUTE);
  for (let request = 0; request < 3; request++) expect(await getAccessToken()).toBe(NEW.access);
  expect(tokenRequests).toHaveLength(1);

  jest.setSystemTime(rightTime + MINUTE);
  for (let request = 0; request < 3; request++) await getAccessToken();
  expect(tokenRequests).toHaveLength(2);
});

test.each([
  ['is right', 2 * HOUR, 2 * HOUR, true],
  ['was set back to before the end of the unlock', 8 * HOUR, 2 * HOUR, false],
  ['was set forward, but not beyond the end', 2 * HOUR, 5 * HOUR, true],
])('PIN unlock after a token renewal when the clock %s', async (_, passed, shown, isValid) => {
  const start = Date.now();
  const createToken = (end: number) => `.${btoa(JSON.stringify({ exp: end / 1000 }))}.`;
  signInWith({ ...OLD, access: createToken(start + HOUR) }, HOUR);
  setPinExpiration();
  jest.setSystemTime(start + shown);
  const access = createToken(start + passed + HOUR);
  respondToTokenRequest = () => granted({ ...NEW, access });
  const starter = getAccessToken().catch(getMessage);
  const waiter = getAccessToken().catch(getMessage);
  // Requests from before the lock must fail.
  expect(await Promise.all([starter, waiter])).toEqual(Array(2).fill(isValid ? access : NOT_RENEWED));
  expect(checkIsPinAuthValid()).toBe(isValid);
  expect(await getAccessToken()).toBe(access);
});

test('when the phone sleeps during a renewal, the next one comes in time and keeps the unlock', async () => {
  const start = Date.now();
  const createToken = (end: number) => `.${btoa(JSON.stringify({ exp: end / 1000 }))}.`;
  signInWith({ ...OLD, access: createToken(start) }, 0);
  setPinExpiration();
  respondToTokenRequest = () => {
    jest.setSystemTime(start + 20 * MINUTE);
    return granted({ ...NEW, access: createToken(start + HOUR) });
  };
  await getAccessToken();

  jest.setSystemTime(start + HOUR - 5 * MINUTE);
  respondToTokenRequest = () => granted({ ...NEW, access: createToken(Date.now() + HOUR) });
  await getAccessToken();
  expect(tokenRequests).toHaveLength(2);
  expect(checkIsPinAuthValid()).toBe(true);
});

test('a renewal that has waited for another tab uses the token of that tab', async () => {
  signInWith(OLD, -MINUTE);
  jest.spyOn(keyValueStore, 'withTabLock').mockImplementationOnce(async (_, work) => {
    signInWith(NEW, HOUR);
    return work();
  });
  expect(await getAccessToken()).toBe(NEW.access);
  expect(tokenRequests).toHaveLength(0);
});

test('uses the token that another tab has renewed', async () => {
  const watch = jest.spyOn(storage, 'watchOtherTabs').mockReturnValue(() => {});
  syncBrowserTabs();
  signInWith(OLD, HOUR);
  expect(await getAccessToken()).toBe(OLD.access);

  signInWith(NEW, HOUR);
  watch.mock.calls.find(([key]) => key === 'access_token')?.[1](OLD.access, NEW.access);
  expect(await getAccessToken()).toBe(NEW.access);
  expect(tokenRequests).toHaveLength(0);
});

test('a renewal that has waited for another tab is skipped after a sign-out', async () => {
  signInWith(OLD, -MINUTE);
  jest.spyOn(keyValueStore, 'withTabLock').mockImplementationOnce(async (_, work) => {
    await clearToken();
    return work();
  });
  expect(await getAccessToken()).toBeNull();
  await jest.advanceTimersByTimeAsync(0);
  expect(tokenRequests).toHaveLength(0);
  expect(handleSessionEnd).not.toHaveBeenCalled();
});

test('a forced renewal that hangs does not block requests while the old token is valid', async () => {
  signInWith(OLD, HOUR);
  respondToTokenRequest = () => new Promise(() => {});
  void refreshAccessToken();
  expect(await getAccessToken()).toBe(OLD.access);
});

test('a forced renewal waits for the running one and then starts its own', async () => {
  signInWith(OLD, -MINUTE);
  const newest = { access: 'newest-access', refresh: 'newest-refresh' };
  const responses = [granted(), granted(newest)];
  respondToTokenRequest = () => responses.shift()!;
  expect(await Promise.all([getAccessToken(), refreshAccessToken(), refreshAccessToken()])).toEqual([
    NEW.access,
    newest.access,
    newest.access,
  ]);
  expect(tokenRequests).toHaveLength(2);
});

describe('a failed renewal', () => {
  const refusal = (status: number, error: string): MockResponse => ({ status, data: { error } });

  test.each<[string, MockResponse, { attempts: number; isKept: boolean; opensLogout?: boolean }]>([
    ['offline', 'no network', { attempts: 4, isKept: true }],
    ['with a broken server', refusal(503, 'unavailable'), { attempts: 4, isKept: true }],
    ['with status 404', refusal(404, 'not_found'), { attempts: 4, isKept: true }],
    ["with a firewall's HTML page", { status: 403, data: '<html>' }, { attempts: 4, isKept: true }],
    ['with a response without a token', { status: 200, data: {} }, { attempts: 4, isKept: true }],
    ['with a rejected client', refusal(401, 'invalid_client'), { attempts: 1, isKept: false }],
    [
      'with a rejected grant',
      refusal(400, 'invalid_grant'),
      { attempts: 1, isKept: false, opensLogout: true },
    ],
    [
      'with a rejected grant and status 500',
      refusal(500, 'invalid_grant'),
      { attempts: 1, isKept: false, opensLogout: true },
    ],
  ])('%s', async (_, response, { attempts, isKept, opensLogout = false }) => {
    // Due for renewal, yet still accepted by the services.
    signInWith(OLD, MINUTE);
    respondToTokenRequest = () => response;
    const starter = getAccessToken();
    const waiter = getAccessToken();
    await jest.advanceTimersByTimeAsync(6000);

    expect(await starter).toBe(isKept ? OLD.access : null);
    expect(await waiter).toBe(isKept ? OLD.access : null);
    expect(tokenRequests).toHaveLength(attempts);
    expect(storage.getRefreshToken()).toBe(isKept ? OLD.refresh : undefined);
    expect(navigateTo).toHaveBeenCalledTimes(opensLogout ? 1 : 0);
    expect(handleSessionEnd).toHaveBeenCalledTimes(isKept || opensLogout ? 0 : 1);
  });

  test('fails the requests, keeps the credentials and is retried automatically', async () => {
    const handleReturn = jest.fn();
    sessionRestoredListeners.add(handleReturn);
    signInWith(OLD, -MINUTE);
    respondToTokenRequest = () => refusal(503, 'unavailable');
    const requests = [getAccessToken(), getAccessToken()].map((token) => token.catch(hasNoResponse));
    await jest.advanceTimersByTimeAsync(6000);
    expect(await Promise.all(requests)).toEqual([true, true]);
    expect(storage.getRefreshToken()).toBe(OLD.refresh);

    respondToTokenRequest = () => granted();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(tokenRequests).toHaveLength(5);
    expect(handleReturn).toHaveBeenCalledTimes(1);
    expect(await getAccessToken()).toBe(NEW.access);
  });

  test.each([
    ['Garage', 'invalid_grant', { opened: 1, popped: 0, endedInPlace: 0 }],
    ['Lock', 'invalid_grant', { opened: 1, popped: 1, endedInPlace: 0 }],
    ['Lock', 'invalid_client', { opened: 1, popped: 1, endedInPlace: 0 }],
    ['LoginByDealer', 'invalid_grant', { opened: 0, popped: 0, endedInPlace: 1 }],
    ['Logout', 'invalid_grant', { opened: 0, popped: 0, endedInPlace: 0 }],
  ])('on "%s" because of "%s" ends the session: %j', async (route, error, expected) => {
    mockRoute.name = route;
    if (route === 'Lock') block('lock');
    else unblock('lock');
    signInWith(OLD, -MINUTE);
    respondToTokenRequest = () => refusal(400, error);
    await getAccessToken();
    await jest.advanceTimersByTimeAsync(0);
    expect({
      opened: jest.mocked(navigateTo).mock.calls.length,
      popped: jest.mocked(navigationRef.dispatch).mock.calls.length,
      endedInPlace: handleSessionEnd.mock.calls.length,
    }).toEqual(expected);
  });
});

describe('a renewal that takes too long', () => {
  const startSlowRenewal = (response: MockResponse) => {
    signInWith(OLD, -MINUTE);
    let finish = () => {};
    respondToTokenRequest = () =>
      new Promise((resolve) => {
        finish = () => resolve(response);
      });
    const starter = getAccessToken();
    return { starter, finish: () => finish() };
  };

  test('fails the waiting requests after 30 s, and notifies listeners when it succeeds later', async () => {
    const handleReturn = jest.fn();
    sessionRestoredListeners.add(handleReturn);
    const { starter, finish } = startSlowRenewal(granted());
    const requests = [starter, getAccessToken()].map((token) => token.catch(getMessage));
    await jest.advanceTimersByTimeAsync(30_000);
    expect(await Promise.all(requests)).toEqual([NOT_RENEWED, NOT_RENEWED]);

    const nextRequest = getAccessToken();
    await jest.advanceTimersByTimeAsync(20_000);
    expect(tokenRequests).toHaveLength(1);
    finish();
    expect(await nextRequest).toBe(NEW.access);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(handleReturn).toHaveBeenCalledTimes(1);
    expect(tokenRequests).toHaveLength(1);
  });

  test.each<[string, MockResponse]>([
    ['success', granted()],
    ['refusal', { status: 400, data: { error: 'invalid_grant' } }],
  ])('changes nothing after a sign-out: %s', async (_, response) => {
    const { starter, finish } = startSlowRenewal(response);
    await clearToken();
    finish();
    expect(await starter).toBeNull();
    expect(storage.getTokens()).toEqual({ accessToken: null, refreshToken: null });
    expect(await getAccessToken()).toBeNull();
    expect(navigateTo).not.toHaveBeenCalled();
  });

  test.each<[string, MockResponse]>([
    ['success', granted({ access: 'late-access', refresh: 'late-refresh' })],
    ['refusal', { status: 400, data: { error: 'invalid_grant' } }],
  ])('changes nothing after another user has signed in: %s', async (_, response) => {
    const { starter, finish } = startSlowRenewal(response);
    await jest.advanceTimersByTimeAsync(0);
    respondToTokenRequest = () => granted();
    storage.codeVerifier.set('verifier');
    await getAccessTokenAndSave({ code: 'code', state: 'state' });
    finish();
    await expect(starter).rejects.toThrow(NOT_RENEWED);
    expect(await getAccessToken()).toBe(NEW.access);
    expect(storage.getTokens()).toEqual({ accessToken: NEW.access, refreshToken: NEW.refresh });
    expect(navigateTo).not.toHaveBeenCalled();
  });
});

test('a sign-in replaces the token in memory and deletes its code verifier', async () => {
  signInWith(OLD, 60 * MINUTE);
  expect(await getAccessToken()).toBe(OLD.access);
  storage.codeVerifier.set('proof');
  await getAccessTokenAndSave({ code: 'c0de' });
  const form = new URLSearchParams(String(tokenRequests[0]?.data));
  expect(Object.fromEntries(form)).toMatchObject({
    grant_type: 'authorization_code',
    code: 'c0de',
    code_verifier: 'proof',
  });
  expect(await getAccessToken()).toBe(NEW.access);
  expect(storage.codeVerifier.get()).toBeUndefined();
  await expect(getAccessTokenAndSave({ code: 'another' })).rejects.toMatchObject({
    message: 'Something went wrong on token exchange',
    cause: { message: 'Code verifier does not exist' },
  });
});

test('a sign-in that is cancelled during the token exchange stores nothing', async () => {
  storage.codeVerifier.set('proof');
  const signIn = getAccessTokenAndSave({ code: 'c0de' }, () => tokenRequests.length > 0);
  await expect(signIn).rejects.toThrow('Something went wrong on token exchange');
  expect(storage.getRefreshToken()).toBeUndefined();
});

test.each([
  ['first', [10, 20]],
  ['last', [20, 10]],
])('of two sign-ins the later one wins, even if the earlier one ends %s', async (_, delays) => {
  const responses = [granted(OLD), granted(NEW)];
  respondToTokenRequest = () => {
    const response = responses.shift()!;
    return new Promise((resolve) => setTimeout(() => resolve(response), delays.shift()));
  };
  storage.codeVerifier.set('proof');
  const signIns = Promise.allSettled(['earlier', 'later'].map((code) => getAccessTokenAndSave({ code })));
  await jest.advanceTimersByTimeAsync(20);
  await signIns;
  expect(storage.getTokens()).toEqual({ accessToken: NEW.access, refreshToken: NEW.refresh });
});
