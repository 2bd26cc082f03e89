import { ZAVError } from '@/platform/telematicsSdk/ZAVError';

export const isZeltoSDKError = (failure: unknown): failure is ZAVError => failure instanceof ZAVError;

export const hasSDKCode = (failure: unknown, code: string): boolean =>
  isZeltoSDKError(failure) && failure.code === code;

/** The user has left the access code screen, chosen another car or signed out. Show no error. */
export class DroppedCallError extends Error {
  override readonly name = 'DroppedCallError';
}
