import type { ZAVTelematicsSdk } from './types';
import { unavailableSdk } from './unavailableSdk';
import { wrapSdk } from './wrapSdk';
import { ZAVError } from './ZAVError';

const failure = Object.assign(new Error('task is over'), { code: 'A00089' });

const sdk = wrapSdk({
  setNewTaskId: () => {
    throw failure;
  },
  lockDoors: () => Promise.reject(failure),
  unlockDoors: () => Promise.resolve({}),
  startEngine: () => new Promise(() => undefined),
} as Partial<ZAVTelematicsSdk> as ZAVTelematicsSdk);

test('converts thrown and asynchronous errors of the SDK into ZAVError with their code', async () => {
  const expected = { name: 'ZAVError', code: 'A00089', message: 'task is over', cause: failure };
  expect(() => sdk.setNewTaskId('1')).toThrow(expect.objectContaining(expected));
  await expect(sdk.lockDoors()).rejects.toMatchObject(expected);
  await expect(sdk.lockDoors()).rejects.toBeInstanceOf(ZAVError);
  await expect(sdk.unlockDoors()).resolves.toEqual({});
});

test('rejects a call after a timeout', async () => {
  jest.useFakeTimers();
  const start = expect(sdk.startEngine(10)).rejects.toMatchObject({ name: 'ZAVError', code: 'CV10' });
  await jest.advanceTimersByTimeAsync(5 * 60_000);
  await start;
  jest.useRealTimers();
});

test('without the SDK, a sign-out succeeds and all commands fail', async () => {
  expect(() => unavailableSdk.logout()).not.toThrow();
  expect(unavailableSdk.initialize('VIN', 'token', '1', 1, 1, '')).toBe('CV00');
  await expect(unavailableSdk.startEngine(10)).rejects.toBeInstanceOf(ZAVError);
  // `await` would never resolve if the object had a "then".
  await expect(Promise.resolve(unavailableSdk)).resolves.toBe(unavailableSdk);
});
