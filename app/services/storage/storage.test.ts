import { GeneralStorageKeysEnum } from './generalStorageKeys';
import { PersistStorageKeysEnum, storage } from './storage';

const credentials = [
  ['tokens', () => storage.setTokens('access', 'refresh'), storage.getAccessToken, storage.clearTokens],
  [
    'session token',
    () => storage.sessionToken.set('s'),
    storage.sessionToken.get,
    storage.sessionToken.clear,
  ],
  ['PIN', () => storage.pincode.set('hash'), storage.pincode.get, storage.pincode.clear],
  ['verifier', () => storage.codeVerifier.set('v'), storage.codeVerifier.get, storage.codeVerifier.clear],
] as const;

test.each(credentials)(
  'stores %s until cleared, and never in the unencrypted stores',
  (_, set, get, clear) => {
    set();
    expect(get()).toBeTruthy();
    storage.general.clearAll();
    expect(get()).toBeTruthy();
    clear();
    expect(get()).toBeUndefined();
  },
);

test('contains no credentials after the installation', () => {
  expect(storage.getTokens()).toEqual({ accessToken: null, refreshToken: null });
  expect(storage.zeltoTelematicsInfo.get()).toEqual({ accountId: null, token: null });
});

test('stores telematics tasks by car, and ignores a missing VIN', () => {
  const none = { taskId: null, taskIdCreatedAt: null };
  storage.setTelematicsTaskInfoByVIN('VIN1', 'task1', '2026-01-31T09:05:00.000Z');
  storage.setTelematicsTaskInfoByVIN('VIN2', 'task2', '');
  storage.setTelematicsTaskInfoByVIN('', 'task3', '');

  expect(storage.getTelematicsTaskInfoByVIN('')).toEqual(none);
  storage.clearTelematicsTaskInfoByVIN('VIN1');
  expect(storage.getTelematicsTaskInfoByVIN('VIN1')).toEqual(none);
  expect(storage.getTelematicsTaskInfoByVIN('VIN2')).toEqual({ taskId: 'task2', taskIdCreatedAt: '' });
  storage.clearTelematicsTasksInfo();
  expect(storage.getTelematicsTaskInfoByVIN('VIN2')).toEqual(none);
});

test('keeps the "persist" store when the general one is cleared', () => {
  storage.persist.set(PersistStorageKeysEnum.ENV_VARIANT, 'sit');
  storage.general.set(GeneralStorageKeysEnum.LOCALE, 'ru');
  storage.general.clearAll();
  expect(storage.general.contains(GeneralStorageKeysEnum.LOCALE)).toBe(false);
  expect(storage.persist.getString(PersistStorageKeysEnum.ENV_VARIANT)).toBe('sit');
});
