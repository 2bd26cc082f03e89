import { UnavailableError } from '../UnavailableError';
import { ReturnCodeEnum } from './enums';
import type { ZAVSessionOperations, ZAVTelematicsSdk } from './types';
import { ZAVError } from './ZAVError';

const fail = () => {
  const cause = new UnavailableError('Remote control');
  return new ZAVError(cause.message, '', cause);
};

const ignore = () => {};

// `logout` must not fail, because every sign-out calls it.
const session: ZAVSessionOperations = {
  initialize: () => ReturnCodeEnum.Fail,
  logout: ignore,
  listenToStateUpdate: ignore,
  removeAllStateListeners: ignore,
  setNewToken: () => {
    throw fail();
  },
  setNewTaskId: () => {
    throw fail();
  },
  enableLogging: () => {
    throw fail();
  },
  disableLogging: ignore,
  getLogFileUri: () => '',
};

/** Used if the SDK is missing: no session opens, and all calls to the car fail. */
export const unavailableSdk = new Proxy(session as ZAVTelematicsSdk, {
  get(target, name) {
    if (name in target) return target[name as keyof ZAVTelematicsSdk];
    // Without this exception for "then", `await` would treat the object as a promise.
    if (typeof name === 'symbol' || name === 'then') return undefined;
    return () => Promise.reject(fail());
  },
});
