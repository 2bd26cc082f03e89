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
  ['no push address', true, '', 0],
  ['a permission and an address', true, 'address', 1],
])(
  '%s: the answer is kept, and the device is registered only if it can be reached',
  async (_, isPermitted, token, times) => {
    Object.values(mockSteps).forEach((step) => step.mockReset());
    mockSteps.askPermission.mockResolvedValue(isPermitted);
    mockSteps.getPushToken.mockResolvedValue(token);
    // A refusal by the service must not reach the caller.
    mockSteps.addToken.mockRejectedValue(new Error('refused'));
    await sendFcmToken();
    expect(storage.general.getBoolean(GeneralStorageKeysEnum.HAS_NOTIFICATION_PERMISSION)).toBe(isPermitted);
    expect(mockSteps.setUninstallToken).toHaveBeenCalledTimes(times);
    expect(mockSteps.addToken.mock.calls).toEqual(times ? [[{ pushToken: 'address' }]] : []);
  },
);
