import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { signOut } from './signOut';
import { resetAccessTokenState } from '../tokens/accessTokenState';
import { changeSession } from '../tokens/session';

const mockSteps = {
  getPushToken: jest.fn(),
  removeUser: jest.fn(),
  clearCookies: jest.fn(),
  getDeviceId: jest.fn(),
  setAnalyticsUserId: jest.fn(),
  setCrashReportUser: jest.fn(),
  setBadgeCount: jest.fn(),
};
jest.mock('@/platform/push', () => ({ getPushToken: () => mockSteps.getPushToken() }));
jest.mock('@/platform/cookies', () => ({ clearCookies: () => mockSteps.clearCookies() }));
jest.mock('@/platform/deviceInfo', () => ({ getDeviceId: () => mockSteps.getDeviceId() }));
jest.mock('@/platform/localNotifications', () => ({ setBadgeCount: () => mockSteps.setBadgeCount() }));
jest.mock('@/platform/crashReports', () => ({ setCrashReportUser: () => mockSteps.setCrashReportUser() }));
jest.mock('@/services/analytics/analyticsUser', () => ({
  resetAnalyticsUserProfile: () => undefined,
  setAnalyticsUserId: (id: string) => mockSteps.setAnalyticsUserId(id),
}));
jest.mock('@/services/backend/registry/notifications', () => ({
  PushNotificationsApi: {
    pushNotificationControllerRemoveUser: (body: object) => mockSteps.removeUser(body),
  },
}));

const hangs = () => new Promise(() => undefined);
const fails = () => Promise.reject(new Error('broken'));

beforeEach(() => {
  jest.useFakeTimers();
  Object.values(mockSteps).forEach((step) => step.mockReset().mockResolvedValue('device'));
  resetAccessTokenState();
  storage.setTokens('access', 'refresh');
  storage.sessionToken.set('session');
  storage.pincode.set('hash');
  storage.codeVerifier.set('verifier');
  storage.general.clearAll();
  storage.general.set(GeneralStorageKeysEnum.ZAV_ONBOARDING_FINISHED, true);
  storage.general.set(GeneralStorageKeysEnum.PINCODE_EXPIRE_TIME, 1);
});
afterEach(() => jest.useRealTimers());

test.each<[string, Partial<Record<keyof typeof mockSteps, () => unknown>>, number]>([
  ['every step succeeds', {}, 0],
  ['every step fails', Object.fromEntries(Object.keys(mockSteps).map((name) => [name, fails])), 0],
  ['the push service hangs', { getPushToken: hangs }, 5000],
  ['the notifications service hangs', { removeUser: hangs }, 5000],
  ['the cookies and the icon badge hang', { clearCookies: hangs, setBadgeCount: hangs }, 10_000],
])('deletes the user data when %s', async (_, broken, duration) => {
  Object.entries(broken).forEach(([name, step]) =>
    mockSteps[name as keyof typeof mockSteps].mockImplementation(step),
  );
  const end = jest.fn();
  void signOut().then(end);
  await jest.advanceTimersByTimeAsync(duration);

  expect(end).toHaveBeenCalledWith(true);
  expect(storage.getTokens()).toEqual({ accessToken: null, refreshToken: null });
  expect([storage.sessionToken, storage.pincode, storage.codeVerifier].map(({ get }) => get())).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(storage.general.contains(GeneralStorageKeysEnum.PINCODE_EXPIRE_TIME)).toBe(false);
  expect(storage.general.getBoolean(GeneralStorageKeysEnum.ZAV_ONBOARDING_FINISHED)).toBe(true);
  expect(mockSteps.setCrashReportUser).toHaveBeenCalled();
});

test('unregisters the device before the access token is deleted', async () => {
  storage.general.set(GeneralStorageKeysEnum.FCM_TOKEN, 'stored address');
  mockSteps.removeUser.mockImplementation(async () => expect(storage.getAccessToken()).toBe('access'));
  await signOut();
  expect(mockSteps.removeUser).toHaveBeenCalledWith({ pushToken: 'stored address' });
  expect(mockSteps.getPushToken).not.toHaveBeenCalled();
});

test('after rejected credentials, deletes the user data even if another user signs in at once', async () => {
  mockSteps.removeUser.mockImplementation(hangs);
  storage.clearTokens();
  const end = signOut();
  changeSession();
  storage.setTokens('newer access', 'newer refresh');
  await jest.advanceTimersByTimeAsync(5000);
  await end;
  expect(storage.general.contains(GeneralStorageKeysEnum.PINCODE_EXPIRE_TIME)).toBe(false);
});

test('a sign-in during a slow sign-out keeps its session', async () => {
  mockSteps.removeUser.mockImplementation(hangs);
  const end = signOut();
  changeSession();
  storage.setTokens('newer access', 'newer refresh');
  await jest.advanceTimersByTimeAsync(5000);
  expect(await end).toBe(false);
  expect(storage.getAccessToken()).toBe('newer access');
  expect(mockSteps.setAnalyticsUserId).not.toHaveBeenCalled();
});
