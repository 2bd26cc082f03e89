import type { NotificationResponse } from 'expo-notifications';

import { getLaunchPress, subscribeToNotificationPresses } from '.';

const mockListeners: ((response: NotificationResponse) => void)[] = [];
let mockLast: NotificationResponse | null = null;

jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: (listener: (response: NotificationResponse) => void) => {
    mockListeners.push(listener);
    return { remove: () => mockListeners.splice(mockListeners.indexOf(listener), 1) };
  },
  getLastNotificationResponse: () => mockLast,
  clearLastNotificationResponse: () => {
    mockLast = null;
  },
}));

const pressOn = (identifier: string) =>
  ({
    notification: {
      date: 1,
      request: { identifier, content: { title: identifier, data: { type: 'news' } } },
    },
  }) as unknown as NotificationResponse;

test('the press that started the app is told once, and not again after a restart of the code', () => {
  mockLast = pressOn('launch');
  const listener = jest.fn();
  const stop = subscribeToNotificationPresses(listener);

  expect(getLaunchPress()).toEqual({ title: 'launch', data: { type: 'news' } });
  expect(mockLast).toBeNull();

  const send = (response: NotificationResponse) => [...mockListeners].forEach((notify) => notify(response));
  send(pressOn('launch'));
  expect(listener).not.toHaveBeenCalled();
  send(pressOn('later'));
  expect(listener).toHaveBeenCalledWith({ title: 'later', data: { type: 'news' } });
  stop();
  send(pressOn('last'));
  expect(listener).toHaveBeenCalledTimes(1);
});
