/*
 * Tests how taps are told apart: the one that opened the app, its repeats, and later ones. The
 * mocked SDK holds one last response and a set of listeners, which the test drives by hand. Stored
 * values outlive `startProcess`, while the module's own variables start afresh, so both kinds of
 * memory are covered.
 */
import type { NotificationResponse } from 'expo-notifications';

import type * as LocalNotifications from '.';

const mockListeners = new Set<(response: NotificationResponse) => void>();
let mockLast: NotificationResponse | null = null;

jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: (listener: (response: NotificationResponse) => void) => {
    mockListeners.add(listener);
    return { remove: () => mockListeners.delete(listener) };
  },
  getLastNotificationResponse: () => mockLast,
  clearLastNotificationResponse: () => {
    mockLast = null;
  },
}));

// Keeps its values when a new process starts, unlike the usual mock.
const mockStored = new Map<string, string>();
jest.mock('../keyValueStore', () => ({
  openStore: () => ({
    getString: (key: string) => mockStored.get(key),
    set: (key: string, value: string) => mockStored.set(key, value),
  }),
}));

const createResponse = (title: string) => {
  const data = { type: 'news', from: '1', 'google.message_id': '0:1' };
  // The date is fixed, so two responses with the same title have the same key and count as the
  // same tap.
  const request = { identifier: title, content: { title, data } };
  return { notification: { date: 1, request } } as unknown as NotificationResponse;
};
/**
 * `from` and `google.message_id` are missing here, because the module removes such transport keys
 * from the data.
 */
const tapOn = (title: string) => ({ title, data: { type: 'news' } });

/** Loads the modules again, like a new process. Stored values remain. */
function startProcess(): typeof LocalNotifications {
  mockListeners.clear();
  let loaded: typeof LocalNotifications | undefined;
  jest.isolateModules(() => {
    loaded = require('.');
  });
  return loaded!;
}
/**
 * `getLaunchTap` has set its own zero timer earlier, so that one fires first and the remembered
 * launch is forgotten.
 */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 0));

test('reports each tap once, even if Android repeats the one that opened the app', async () => {
  const { getLaunchTap, subscribeToNotificationTaps } = startProcess();
  mockLast = createResponse('launch');
  const listener = jest.fn();
  // Subscribing already takes the launch tap and clears `mockLast`. Both calls below get the
  // remembered tap.
  const stop = subscribeToNotificationTaps(listener);
  expect([getLaunchTap(), getLaunchTap()]).toEqual([tapOn('launch'), tapOn('launch')]);

  const send = (title: string) => [...mockListeners].forEach((notify) => notify(createResponse(title)));
  send('launch');
  send('later');
  expect(listener.mock.calls).toEqual([[tapOn('later')]]);
  stop();

  // The activity is recreated, first for the same tap and then for another one.
  await nextTurn();
  mockLast = createResponse('launch');
  expect(getLaunchTap()).toBeUndefined();
  await nextTurn();
  mockLast = createResponse('second launch');
  expect(getLaunchTap()).toEqual(tapOn('second launch'));

  // The new process remembers no launch, so only the stored key can suppress this repeat.
  mockLast = createResponse('second launch');
  expect(startProcess().getLaunchTap()).toBeUndefined();
});
