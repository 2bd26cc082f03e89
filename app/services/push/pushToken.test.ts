import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { sendFcmToken } from './pushToken';

const mockSteps = {
  askPermission: jest.fn(),
  getPushToken: jest.fn(),
  addToken: jest.fn(),
  setUninstallToken: jest.fn(),
};
jest.mock('@/platform/push', () => ({
  getPushToken: () => mockSteps.getPushToken(),
  requestNotificationPermission: () => mockSteps.askPermission(),
}));
jest.mock('@/platform/attribution', () => ({
  setUninstallToken: (token: string) => mockSteps.setUninstallToken(token),
}));
jest.mock('@/services/backend/registry/notifications', () => ({
  PushNotificationsApi: { pushNotificationControllerAddToken: (body: object) => mockSteps.addToken(body) },
}));

test.each([
  ['a refused permission', false, 'address', 0],
  ['no push token', true, '', 0],
  ['a permission and a token', true, 'address', 1],
])(
  '%s: stores the permission, and registers the device only if it can receive pushes',
  async (_, isPermitted, token, times) => {
    Object.values(mockSteps).forEach((step) => step.mockReset());
    mockSteps.askPermission.mockResolvedValue(isPermitted);
    mockSteps.getPushToken.mockResolvedValue(token);
    // An error response must not reach the caller.
    mockSteps.addToken.mockRejectedValue(new Error('refused'));
    await sendFcmToken();
    expect(storage.general.getBoolean(GeneralStorageKeysEnum.HAS_NOTIFICATION_PERMISSION)).toBe(isPermitted);
    expect(mockSteps.setUninstallToken).toHaveBeenCalledTimes(times);
    expect(mockSteps.addToken.mock.calls).toEqual(times ? [[{ pushToken: 'address' }]] : []);
  },
);
