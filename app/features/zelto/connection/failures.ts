import { ZAVError } from '@/platform/telematicsSdk/ZAVError';

export const isZeltoSDKError = (failure: unknown): failure is ZAVError => failure instanceof ZAVError;

export const hasSDKCode = (failure: unknown, code: string): boolean =>
  isZeltoSDKError(failure) && failure.code === code;

/** The user left the access code's screen, chose another car or signed out: nothing is to be told. */
export class DroppedCallError extends Error {
  override readonly name = 'DroppedCallError';
}
