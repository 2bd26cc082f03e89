/** @jest-environment node */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import type { ReactNode } from 'react';

import { users } from '@sandbox/data/users';
import { type RunningSandbox, startSandbox } from '@sandbox/server';

// The app's modules read the build settings on import, so they are imported after the sandbox has started.
let mockSettings: Record<string, string> = {};
jest.mock('@/platform/buildConfig', () => ({ readBuildSetting: (name: string) => mockSettings[name] ?? '' }));

const mockRoute = { name: 'LoginByPhone' };
jest.mock('@/navigation/navigationRef', () => ({
  getCurrentRoute: () => mockRoute,
  navigateTo: jest.fn(),
  navigationRef: { dispatch: jest.fn(), isReady: () => true },
}));
jest.mock('@/platform/push', () => ({
  getPushToken: () => Promise.resolve('device-push-address'),
  requestNotificationPermission: () => Promise.resolve(true),
}));
jest.mock('@/platform/localNotifications', () => ({ setBadgeCount: () => Promise.resolve() }));

const [first, second] = users as [(typeof users)[0], (typeof users)[0]];

let sandbox: RunningSandbox;
const log: unknown[] = [];

const control = async (method: string, path: string, data?: object) =>
  (await axios.request<unknown>({ method, url: `${sandbox.url}/sandbox/${path}`, data })).data;

const loadApp = async () => ({
  ...(await import('../AuthProvider')),
  ...(await import('../identity/IDPClientApi')),
  ...(await import('../useAuth')),
  ...(await import('./useComplexLoginHandler')),
  ...(await import('@/navigation/gates')),
  ...(await import('@/navigation/navigationRef')),
  ...(await import('@/platform/uiBlockers')),
  ...(await import('@/services/logger/aLogger')),
  ...(await import('@/services/marketing/mindbox')),
  ...(await import('@/services/storage/storage')),
});
let app: Awaited<ReturnType<typeof loadApp>>;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  mockSettings = sandbox.settings;
  app = await loadApp();
  app.aLogger.subscribe((entry) => {
    log.push(entry);
    return undefined;
  });
  await app.initializeMindbox();
  app.finishNavigationReadyPromise();
}, 60_000);
afterEach(() => {
  app.unblock('lock');
  jest.mocked(app.navigateTo).mockClear();
});
afterAll(() => sandbox.close());

function renderSession() {
  const client = new QueryClient();
  const setError = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <app.AuthProvider>{children}</app.AuthProvider>
    </QueryClientProvider>
  );
  const { result, unmount: unmountHook } = renderHook(
    () => {
      const logIn = app.useComplexLoginHandler(
        (values: { phone: string; password: string }, loginChallengeId, flowId, signal) =>
          app.IDPClientApi.completePhoneLoginFlow({ ...values, loginChallengeId, flowId }, signal),
        setError,
      );
      return { auth: app.useAuth(), logIn: logIn.handler };
    },
    { wrapper },
  );
  const unmount = () => {
    unmountHook();
    client.clear();
  };
  const logIn = ({ password, phone }: { phone: string; password: string }) =>
    act(() => result.current.logIn({ phone, password }));
  return { client, logIn, result, setError, unmount };
}

test('after a sign-out and the sign-in of another user, no data of the first one is left', async () => {
  const { client, logIn, result, setError, unmount } = renderSession();
  await logIn(first);
  expect(setError).not.toHaveBeenCalled();
  expect(result.current.auth).toMatchObject({ isAuth: true, userData: { sub: first.id, brand: 301 } });
  await waitFor(() => expect(app.navigateTo).toHaveBeenCalledWith('Lock'));
  const firstTokens = app.storage.getTokens();

  client.setQueryData(['garage', 'cars'], ['the car of the first user']);
  app.storage.pincode.set('hash');
  app.storage.general.set('zavOnboardingFinished', true);
  await act(async () => {
    await app.IDPClientApi.logout();
    await result.current.auth.handleLogout();
  });
  expect(result.current.auth).toMatchObject({ isAuth: false, userData: null });
  expect(client.getQueryData(['garage', 'cars'])).toBeUndefined();
  expect(app.storage.getTokens()).toEqual({ accessToken: null, refreshToken: null });
  expect(app.storage.sessionToken.get()).toBeUndefined();
  expect(app.storage.pincode.get()).toBeUndefined();
  expect(app.storage.general.getString('fcmToken')).toBeUndefined();
  expect(app.storage.general.getBoolean('zavOnboardingFinished')).toBe(true);

  // The token expires so soon that each request must renew it first.
  await control('POST', 'tokens', { lifeSeconds: 2 });
  await logIn(second);
  expect(result.current.auth.userData?.sub).toBe(second.id);
  app.storage.sessionToken.clear();
  expect((await app.IDPClientApi.getProfileInfo()).data).toMatchObject({ username: second.username });

  await waitFor(() => expect(app.navigateTo).toHaveBeenCalledTimes(2));

  const written = JSON.stringify(log);
  const secrets = [first.password, second.password, first.phone, ...Object.values(firstTokens)];
  for (const secret of secrets) expect(written).not.toContain(secret);
  expect(log.length).toBeGreaterThan(5);
  unmount();
}, 30_000);

test('leaving the sign-in form during its request keeps the previous session', async () => {
  const { logIn, result, unmount } = renderSession();
  await logIn(first);
  await waitFor(() => expect(app.navigateTo).toHaveBeenCalledWith('Lock'));
  const session = app.storage.sessionToken.get();
  await control('POST', 'faults', { path: '/api/login', kind: 'hang', times: 1 });
  const attempt = result.current.logIn(second);
  await waitFor(async () =>
    expect(await control('GET', 'requests?path=/api/login')).toContainEqual(
      expect.objectContaining({ status: null }),
    ),
  );
  unmount();
  await attempt;
  expect(session).toBeTruthy();
  expect(app.storage.sessionToken.get()).toBe(session);
});

test('a late response to a code check keeps the session of a user who has signed in meanwhile', async () => {
  jest.spyOn(app.IDPClientApi.httpInstance, 'request').mockImplementationOnce(async () => {
    app.storage.sessionToken.set('later');
    return { config: {} };
  });
  const code = { flowId: 'flow', code: '123456', userId: first.id, isRegistration: false };
  await app.IDPClientApi.completeVerificationFlow(code);
  expect(app.storage.sessionToken.get()).toBe('later');
});

test('rejected credentials sign the user out without opening the Logout screen', async () => {
  const { logIn, result, unmount } = renderSession();
  await control('POST', 'tokens', { lifeSeconds: 2 });
  await logIn(first);
  await waitFor(() => expect(app.navigateTo).toHaveBeenCalledWith('Lock'));
  // The user unlocks the app.
  app.unblock('lock');
  app.storage.pincode.set('hash');
  await control('POST', 'faults', { path: '/oauth2/token', status: 401, body: { error: 'invalid_client' } });
  await waitFor(async () => {
    await app.IDPClientApi.getProfileInfo().catch(() => undefined);
    expect(result.current.auth).toMatchObject({ isAuth: false, userData: null });
  });
  expect(app.storage.pincode.get()).toBeUndefined();
  expect(app.navigateTo).not.toHaveBeenCalledWith('Logout', expect.anything());
  await control('DELETE', 'faults');
  unmount();
}, 30_000);

test('a wrong password is sent twice and shown as an error of its field', async () => {
  const { logIn, setError, unmount } = renderSession();
  await control('DELETE', 'requests');
  await logIn({ phone: first.phone, password: 'Wrong-1234' });
  expect(setError.mock.calls).toEqual([['password', { message: expect.any(String) }]]);
  expect(await control('GET', 'requests?path=/api/login')).toHaveLength(2);
  unmount();
}, 30_000);

test('the second attempt uses the first challenge if a new one cannot be fetched', async () => {
  const { client, logIn, result, setError, unmount } = renderSession();
  await waitFor(() => expect(client.isFetching()).toBe(0), { timeout: 20_000 });
  await control('POST', 'faults', { path: '/api/login', status: 503, times: 1 });
  await control('POST', 'faults', { path: '/oauth2/auth', status: 503, times: 1 });
  await logIn(first);
  expect(setError).not.toHaveBeenCalled();
  expect(result.current.auth.userData?.sub).toBe(first.id);
  await waitFor(() => expect(app.navigateTo).toHaveBeenCalledWith('Lock'), { timeout: 20_000 });
  unmount();
}, 30_000);
