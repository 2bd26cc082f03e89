import { ZAVError } from '@/platform/telematicsSdk/ZAVError';

export const isZeltoSDKError = (failure: unknown): failure is ZAVError => failure instanceof ZAVError;

export const hasSDKCode = (failure: unknown, code: string): boolean =>
  isZeltoSDKError(failure) && failure.code === code;

/** The user has left the access code screen or signed out. Show no error. */
export class DroppedCallError extends Error {
  override readonly name = 'DroppedCallError';
}

/** The active car has changed before the call. Show it: the user still expects the first car to act. */
export class CarChangedError extends DroppedCallError {
  constructor() {
    super('The car is no longer the active one', { cause: 'notSent' });
  }
}
