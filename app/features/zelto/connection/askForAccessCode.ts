import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { navigateTo, navigationRef } from '@/navigation/navigationRef';

import { DroppedCallError } from './failures';
import type { PendingVerification } from './useZeltoTelematicsInfo';

const CODE_SCREEN = 'ZeltoTelematicsCodeSetup';

/** Opens the screen of the access code, which settles the verification. `onSettled` is called once, at once. */
export function askForAccessCode(vin: string, onSettled: () => void): PendingVerification {
  let isPending = true;
  let stopWatching: (() => void) | undefined;
  let settle: (isVerified: boolean) => void;

  const promise = new Promise<boolean>((resolve, reject) => {
    settle = (isVerified) => {
      if (!isPending) return;
      isPending = false;
      stopWatching?.();
      onSettled();
      if (isVerified) resolve(true);
      else reject(new DroppedCallError('The access code was not entered'));
    };
  });

  // A poll of the car's position may ask while the app is locked.
  void navigateWhenUnblocked(() => {
    if (!isPending) return;
    navigateTo(CODE_SCREEN, { type: 'verify', vin });
    // The screen may be left before its code has even loaded, and then settles nothing.
    stopWatching = navigationRef.addListener('state', () => {
      if (!navigationRef.getRootState()?.routes.some(({ name }) => name === CODE_SCREEN)) settle(false);
    });
  });

  return { promise, resolve: () => settle(true), reject: () => settle(false) };
}
