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

// Outlives the process, unlike the double for tests.
const mockStored = new Map<string, string>();
jest.mock('../keyValueStore', () => ({
  openStore: () => ({
    getString: (key: string) => mockStored.get(key),
    set: (key: string, value: string) => mockStored.set(key, value),
  }),
}));

const pressOn = (title: string) => {
  const data = { type: 'news', from: '1', 'google.message_id': '0:1' };
  const request = { identifier: title, content: { title, data } };
  return { notification: { date: 1, request } } as unknown as NotificationResponse;
};
const told = (title: string) => ({ title, data: { type: 'news' } });

/** The app's code as a new process loads it; what it has stored stays. */
function startProcess(): typeof LocalNotifications {
  mockListeners.clear();
  let loaded: typeof LocalNotifications | undefined;
  jest.isolateModules(() => {
    loaded = require('.');
  });
  return loaded!;
}
const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 0));

test('each press is told once, however often the system repeats the one that opened the window', async () => {
  const { getLaunchPress, subscribeToNotificationPresses } = startProcess();
  mockLast = pressOn('launch');
  const listener = jest.fn();
  const stop = subscribeToNotificationPresses(listener);
  expect([getLaunchPress(), getLaunchPress()]).toEqual([told('launch'), told('launch')]);

  const send = (title: string) => [...mockListeners].forEach((notify) => notify(pressOn(title)));
  send('launch');
  send('later');
  expect(listener.mock.calls).toEqual([[told('later')]]);
  stop();

  // The window is built anew, for the same press and then for another one.
  await nextTurn();
  mockLast = pressOn('launch');
  expect(getLaunchPress()).toBeUndefined();
  await nextTurn();
  mockLast = pressOn('second launch');
  expect(getLaunchPress()).toEqual(told('second launch'));

  mockLast = pressOn('second launch');
  expect(startProcess().getLaunchPress()).toBeUndefined();
});
