/*
 * Drives `useNotificationListener` with the platform modules mocked. Each test renders the hook,
 * takes the callbacks that it registered from the mocks' call records, and calls them as the
 * platform would. The effect of pushes is read from the query cache and `displayNotification`,
 * that of taps from the calls that reach `handlePushNotificationPress`.
 */
import { QueryClient } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';

import {
  displayNotification,
  getLaunchTap,
  subscribeToNotificationTaps,
} from '@/platform/localNotifications';
import { subscribeToPushMessages } from '@/platform/push';
import type { PushMessage } from '@/platform/push/types';

import { useNotificationListener } from './notificationListener';
import { handlePushNotificationPress } from './pushPress';
import { getNotificationsCountQueryKey } from '../notifications/bellQueries';

jest.mock('./pushPress', () => ({
  handlePushNotificationPress: jest.fn(() => Promise.resolve()),
}));
jest.mock('@/platform/localNotifications', () => ({
  displayNotification: jest.fn(() => Promise.resolve('')),
  getLaunchTap: jest.fn(),
  subscribeToNotificationTaps: jest.fn(() => () => undefined),
}));
jest.mock('@/platform/push', () => ({
  requestNotificationPermission: () => Promise.resolve(true),
  subscribeToPushMessages: jest.fn(() => () => undefined),
}));

const queryKey = getNotificationsCountQueryKey(false);

it('counts and shows pushes in the foreground, but ignores those for uninstall tracking', async () => {
  // No component observes the count here. With an infinite `gcTime`, the cache starts no cleanup
  // timer that could outlive the test.
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  renderHook(() => useNotificationListener(client));
  const receive = jest.mocked(subscribeToPushMessages).mock.calls[0]![0] as (push: PushMessage) => void;

  receive({ data: { 'af-uinstall-tracking': 'true' }, display: { title: 'x' } });
  expect(client.getQueryData(queryKey)).toBeUndefined();

  // This push has no `display`, so it raises the count but is not shown: two counted, one
  // displayed.
  receive({ data: { type: 'news' } });
  receive({ id: '1', data: { type: 'news' }, display: { title: 'News' } });
  expect(client.getQueryData(queryKey)).toBe(2);
  // Still stale, so the next component that needs the count fetches it.
  expect(client.getQueryState(queryKey)?.dataUpdatedAt).toBe(0);

  // The listener does not wait for `showLocalNotification`, which awaits the permission first. The
  // timeout lets those promise callbacks run.
  await new Promise((resolve) => setTimeout(resolve, 0));
  const shown = { id: '1', channelId: 'default', title: 'News', data: { type: 'news' } };
  expect(jest.mocked(displayNotification).mock.calls).toEqual([[shown]]);
});

it('handles the tap that started the app and later taps, except on marketing pushes', () => {
  // Must be set before rendering, because the hook reads the launch tap once, in its effect.
  jest.mocked(getLaunchTap).mockReturnValue({ title: 'News', data: { type: 'news' } });
  renderHook(() => useNotificationListener(new QueryClient()));
  // `lastCall` belongs to this render, even if an earlier subscription is still on record.
  const tap = jest.mocked(subscribeToNotificationTaps).mock.lastCall![0];
  tap({ data: { clickUrl: 'https://a.example' } });
  tap({ title: 'Nothing to open' });
  tap({ title: 'Points', data: { type: 'bonuses' } });
  expect(jest.mocked(handlePushNotificationPress).mock.calls).toEqual([
    [{ type: 'news' }, 'News'],
    [{ type: 'bonuses' }, 'Points'],
  ]);
});
