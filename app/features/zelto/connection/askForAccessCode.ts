import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { navigateTo, navigationRef } from '@/navigation/navigationRef';

import { DroppedCallError } from './failures';
import type { PendingVerification } from './useZeltoTelematicsInfo';

const CODE_SCREEN = 'ZeltoTelematicsCodeSetup';

/** Opens the access code screen, which settles the result. `onSettled` is called once, synchronously. */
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

  // The app may be locked: polling the car's position also needs the access code.
  void navigateWhenUnblocked(() => {
    if (!isPending) return;
    navigateTo(CODE_SCREEN, { type: 'verify', vin });
    // A user who leaves the screen before it has loaded settles nothing, so watch the navigation state.
    stopWatching = navigationRef.addListener('state', () => {
      if (!navigationRef.getRootState()?.routes.some(({ name }) => name === CODE_SCREEN)) settle(false);
    });
  });

  return { promise, resolve: () => settle(true), reject: () => settle(false) };
}
