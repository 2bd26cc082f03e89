import { UnavailableError } from '../UnavailableError';
import { ReturnCodeEnum } from './enums';
import type { ZAVSessionOperations, ZAVTelematicsSdk } from './types';
import { ZAVError } from './ZAVError';

const fail = () => {
  const cause = new UnavailableError('Remote control');
  return new ZAVError(cause.message, '', cause);
};

const ignore = () => {};

// Ending what never began is no failure: every sign-out does it.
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

/** Stands where the SDK is missing: no session opens, and every read and command of the car fails. */
export const unavailableSdk = new Proxy(session as ZAVTelematicsSdk, {
  get(target, name) {
    if (name in target) return target[name as keyof ZAVTelematicsSdk];
    // With a "then" the object would pass for a promise.
    if (typeof name === 'symbol' || name === 'then') return undefined;
    return () => Promise.reject(fail());
  },
});
