/*
 * Tests event tracking and the user profile against mocked platform services. The tested modules
 * keep their state in module variables, so each test loads new copies through `restart` and then
 * checks what reached the mocks.
 */
import { storage } from '@/services/storage/storage';

/**
 * Jest moves `jest.mock` above these lines and lets its factories use outer variables only if
 * their names start with `mock`.
 */
const mockAnalytics = {
  reportAnalyticsEvent: jest.fn(),
  reportAnalyticsProfile: jest.fn(),
  startAnalytics: jest.fn(),
};
const mockAttribution = { reportAttributionEvent: jest.fn(), startAttribution: jest.fn() };
jest.mock('@/platform/analytics', () => mockAnalytics);
jest.mock('@/platform/attribution', () => mockAttribution);
const mockFlags = { IS_DEV: false };
jest.mock('@/services/constants/flags', () => mockFlags);

/**
 * A token with the claims in its middle part; the other two parts are fillers.
 */
const encode = (claims: object) => `x.${btoa(JSON.stringify(claims))}.x`;

async function restart({ isDev = false } = {}) {
  jest.resetModules();
  jest.clearAllMocks();
  // Set before the imports, so that the newly loaded modules see this value from the start.
  mockFlags.IS_DEV = isDev;
  return { ...(await import('./analyticsTracking')), ...(await import('./analyticsUser')) };
}

test('sends events to both services after a successful start', async () => {
  const { initAnalyticsTracking, trackAnalyticsEvent } = await restart();
  // The first start fails, so tracking stays off and "lost" is dropped. The second call may try
  // again and succeeds.
  mockAttribution.startAttribution.mockRejectedValueOnce(new Error('no response'));
  await initAnalyticsTracking(true);
  await trackAnalyticsEvent('lost');
  await initAnalyticsTracking(true);
  // 50 characters: analytics gets the full name, attribution only the first 45. The array arrives
  // wrapped in `payload`, as both services take an object.
  const name = 'n'.repeat(50);
  await trackAnalyticsEvent(name, [1, 2]);
  expect(mockAnalytics.reportAnalyticsEvent.mock.calls).toEqual([[name, { payload: [1, 2] }]]);
  expect(mockAttribution.reportAttributionEvent.mock.calls).toEqual([['n'.repeat(45), { payload: [1, 2] }]]);
});

test.each([
  ['a development build', { isDev: true }, true],
  ['a user who refused', {}, false],
])('%s sends no events', async (_, build, isAllowed) => {
  const { initAnalyticsTracking, trackAnalyticsEvent } = await restart(build);
  await initAnalyticsTracking(isAllowed);
  await trackAnalyticsEvent('nothing');
  expect(mockAnalytics.reportAnalyticsEvent).not.toHaveBeenCalled();
});

test('updates the profile from the token, and clears it for the next user and at sign-out', async () => {
  storage.general.clearAll();
  const { resetAnalyticsUserProfile, setAnalyticsUserProfile, setAnalyticsUserProfilePushState } =
    await restart();
  // `ls` is itself an encoded token inside the claims. Its numeric brand 302 is reported as the
  // string "302".
  const ext = { username: 'vera', phone: '1', ls: encode({ CarTypeId: 302 }) };
  setAnalyticsUserProfile({ sub: 'u', exp: 0, ext });
  setAnalyticsUserProfilePushState(true);
  expect(mockAnalytics.reportAnalyticsProfile).toHaveBeenLastCalledWith({
    userName: 'vera',
    customUnlessSet: { phone: '1' },
    custom: { hasLsLinkage: true, lsTokenBrand: '302' },
    areNotificationsEnabled: true,
  });
  storage.general.clearAll();
  // The new claims replace the whole profile, so the name, phone, brand and push state of "vera"
  // must all be gone.
  setAnalyticsUserProfile({ sub: 'w', exp: 0, ext: {} });
  expect(mockAnalytics.reportAnalyticsProfile).toHaveBeenLastCalledWith({ custom: { hasLsLinkage: false } });
  resetAnalyticsUserProfile();
  expect(mockAnalytics.reportAnalyticsProfile).toHaveBeenLastCalledWith({});
});
