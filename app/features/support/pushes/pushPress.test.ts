/*
 * Checks the whole path of a tapped push, from `handlePushNotificationPress` through the choice of
 * the target to the screen or link that opens. Only the edges are mocked: navigation, links,
 * analytics, the token refresh and the backend. Token storage and the UI blockers are real, so
 * tests sign out by clearing the tokens and hold navigation back with `block`. The table covers
 * the kinds of push for a signed-in user, and the tests after it cover guests, blocked navigation
 * and competing taps.
 */
import { finishNavigationReadyPromise } from '@/navigation/gates';
import { navigateTo } from '@/navigation/navigationRef';
import { openLink } from '@/platform/links';
import { block, unblock } from '@/platform/uiBlockers';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { CommentsV3Api } from '@/services/backend/registry/community';
import { NotificationsApi } from '@/services/backend/registry/notifications';
import { storage } from '@/services/storage/storage';

import { handlePushNotificationPress } from './pushPress';
import type { PushRecord } from './pushTargets';

jest.mock('@/navigation/navigationRef', () => ({ getCurrentRoute: jest.fn(), navigateTo: jest.fn() }));
jest.mock('@/platform/links', () => ({ openLink: jest.fn(() => Promise.resolve()) }));
jest.mock('@/services/analytics/analyticsTracking', () => ({ trackAnalyticsEvent: jest.fn() }));
// The profile row still opens its screen with this null result, because the target depends on the
// stored token, not on what the refresh returns.
jest.mock('@/services/auth/tokens/accessTokens', () => ({
  refreshAccessToken: jest.fn(() => Promise.resolve(null)),
}));
// Rejects on purpose: a push must open its target even if the backend cannot mark it as opened.
jest.mock('@/services/backend/registry/notifications', () => ({
  NotificationsApi: { notificationControllerSetOpened: jest.fn(() => Promise.reject()) },
}));
// The post id is built from the comment id, `7` giving `post-of-7`, so a test fails if the comment
// id is passed to the post screen by mistake.
jest.mock('@/services/backend/registry/community', () => ({
  CommentsV3Api: {
    communityPostCommentV3ControllerFind: jest.fn((id: string) =>
      Promise.resolve({ data: { postId: `post-of-${id}` } }),
    ),
  },
}));
jest.mock('@/services/backend/registry/users', () => ({
  UserCarsApi: { userCarControllerFind: (id: string) => Promise.resolve({ data: { vin: `VIN-${id}` } }) },
}));
// The only car here has the VIN that the mock above gives to `u5`. Nothing matches `VIN-u6`, so
// the table expects no target for `u6`.
jest.mock('@/services/backend/registry/garage', () => ({
  GarageApi: {
    v1CarsGet: () => Promise.resolve({ data: [{ CarId: 5, BrandId: 301, VinNumber: 'VIN-u5' }] }),
  },
}));

const BOOKING = 'arvel://service/schedule';
const postOfComment = ['CommunityPostDetail', { id: 'post-of-7' }];

beforeAll(() => jest.spyOn(console, 'warn').mockImplementation(() => undefined));
// Each test starts signed in and with navigation ready, since the handler waits for navigation
// before anything else. Blockers are not reset here, so a test that calls `block` must also call
// `unblock`, or later presses would wait too.
beforeEach(() => {
  jest.clearAllMocks();
  finishNavigationReadyPromise();
  storage.setTokens('access', 'refresh');
});

/**
 * Joins screens and links in one list, so an expectation also proves that nothing of the other
 * kind was opened. Screens come first, whatever the real order was.
 */
const opened = () => [...jest.mocked(navigateTo).mock.calls, ...jest.mocked(openLink).mock.calls];

// Each row holds a push and the arguments of the one call that should open it, or null if nothing
// should open. The booking links show both ways to append the title: `?` if the link has no query
// yet, `&` after `?a=b`. The last row uses the name of a member that every plain object inherits,
// which must not be taken for a target.
it.each<[PushRecord, unknown[] | null]>([
  [{ type: 'news', entityId: '7' }, ['PublicationDetails', { id: '7' }]],
  [{ type: 'news' }, null],
  [{ type: 'profile_update' }, ['UserProfileEdit']],
  [{ type: 'bonuses' }, ['Bonuses']],
  [{ type: 'community_post_status', entityId: '7' }, ['CommunityPostDetail', { id: '7' }]],
  [{ type: 'community_post_likes', entityId: '7' }, ['CommunityPostDetail', { id: '7' }]],
  [{ type: 'community_post_likes' }, null],
  [{ type: 'community_followers' }, ['CommunityPeopleList', { type: 0 }]],
  [{ type: 'community_post_comments', entityId: '7' }, postOfComment],
  [{ type: 'community_comment_comments', entityId: '7' }, postOfComment],
  [{ type: 'community_comment_likes', entityId: '7' }, postOfComment],
  [{ type: 'shop', url: 'https://a.example', entity: 'shop_order', entityId: '7' }, ['https://a.example']],
  [{ type: 'shop', entity: 'shop_order', entityId: '7' }, ['ShopOrderDetails', { id: '7' }]],
  [{ type: 'shop', entityId: '7' }, null],
  [{ type: 'shop', url: 'javascript:alert(1)' }, null],
  [
    { type: 'reminder', entity: 'user_car', entityId: 'u5' },
    ['RoadAssistance', { carId: 5, brand: 301, vin: 'VIN-u5', search: 'VIN-u5' }],
  ],
  [{ type: 'reminder', entity: 'user_car', entityId: 'u6' }, null],
  [{ type: 'advertisement', url: 'https://a.example/?b' }, ['https://a.example/?b']],
  [{ type: 'advertisement', url: BOOKING }, [`${BOOKING}?notificationTitle=50%25%20%26%20more`]],
  [
    { type: 'advertisement', url: `${BOOKING}/5?a=b` },
    [`${BOOKING}/5?a=b&notificationTitle=50%25%20%26%20more`],
  ],
  [{ type: 'advertisement' }, null],
  [{ type: 'jobs', entityId: '7', payload: { type: 'x' } }, ['JobDetail', { id: '7', type: 'x' }]],
  [{ type: 'jobs', entityId: '7', payload: '{"type":"x"}' }, ['JobDetail', { id: '7', type: 'x' }]],
  [{ type: 'jobs', entityId: '7', payload: 'x' }, null],
  [{ type: 'contests', entityId: '7' }, null],
  [{ type: 'constructor' as never }, null],
])('%j opens %j for the owner', async (push, target) => {
  // The title contains `%`, `&` and spaces, which would break the link's query if they were not
  // encoded.
  await handlePushNotificationPress(push, '50% & more');
  expect(opened()).toEqual(target ? [target] : []);
  // Also holds for the rows that open nothing, because the tap is tracked and reported before the
  // target is looked up.
  expect(trackAnalyticsEvent).toHaveBeenCalledTimes(1);
  expect(NotificationsApi.notificationControllerSetOpened).toHaveBeenCalledWith('50% & more');
});

it('opens news for guests, and the sign-in screen for all other pushes', async () => {
  storage.clearTokens();
  // No title is passed in this test, so it defaults to an empty string. That alone is why the
  // backend is not told about these taps.
  await handlePushNotificationPress({ type: 'news', entityId: '7' });
  // News without an id has nothing to show, so a guest gets the sign-in screen, as for other
  // pushes.
  await handlePushNotificationPress({ type: 'news' });
  await handlePushNotificationPress({ type: 'shop', url: 'https://a.example' });
  expect(opened()).toEqual([['PublicationDetails', { id: '7' }], ['LoginByPhone'], ['LoginByPhone']]);
  expect(NotificationsApi.notificationControllerSetOpened).not.toHaveBeenCalled();
});

it('tracks a tap immediately, but opens the target only after the policies are accepted', async () => {
  block('policies');
  const press = handlePushNotificationPress({ type: 'bonuses' }, 'Your points');
  // Long enough for the first wait, which does not include 'policies', to pass. The press then
  // stays pending at the second wait, just before opening.
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(NotificationsApi.notificationControllerSetOpened).toHaveBeenCalledWith('Your points');
  expect(opened()).toEqual([]);

  unblock('policies');
  await press;
  expect(opened()).toEqual([['Bonuses']]);
});

it('opens the target after unlocking if the app is locked during the request', async () => {
  let respond = (_: unknown) => {};
  // Keeps the request for the comment pending until the test calls `respond`.
  jest
    .mocked(CommentsV3Api.communityPostCommentV3ControllerFind)
    .mockReturnValueOnce(new Promise((resolve) => (respond = resolve)) as never);
  const press = handlePushNotificationPress({ type: 'community_comment_likes', entityId: '7' });
  await new Promise((resolve) => setTimeout(resolve, 5));
  // The first wait has already passed, so only the wait after the request can still hold the
  // target back.
  block('lock');
  respond({ data: { postId: '1' } });
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(opened()).toEqual([]);

  unblock('lock');
  await press;
  expect(opened()).toEqual([['CommunityPostDetail', { id: '1' }]]);
});

it('opens only the target of the last tap, and only once', async () => {
  // Each press takes a number before its request, and only the third still has the latest one when
  // the responses arrive. The result rules out both the post of comment 6 and a second opening for
  // comment 7.
  await Promise.all(
    ['6', '7', '7'].map((entityId) =>
      handlePushNotificationPress({ type: 'community_comment_likes', entityId }),
    ),
  );
  expect(opened()).toEqual([postOfComment]);
});
