import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { navigateTo, navigationRef } from '@/navigation/navigationRef';

import { CarChangedError, DroppedCallError } from './failures';
import type { PendingVerification } from './useZeltoTelematicsInfo';

const CODE_SCREEN = 'ZeltoTelematicsCodeSetup';

/** Opens the access code screen, which settles the result. `onSettled` is called once, synchronously. */
export function askForAccessCode(vin: string, onSettled: () => void): PendingVerification {
  let isPending = true;
  let stopWatching: (() => void) | undefined;
  let settle: (failure?: DroppedCallError) => void;

  const promise = new Promise<boolean>((resolve, reject) => {
    settle = (failure) => {
      if (!isPending) return;
      isPending = false;
      stopWatching?.();
      onSettled();
      if (failure) reject(failure);
      else resolve(true);
    };
  });

  // The app may be locked: polling the car's position also needs the access code.
  void navigateWhenUnblocked(() => {
    if (!isPending) return;
    navigateTo(CODE_SCREEN, { type: 'verify', vin });
    // A user who leaves the screen before it has loaded settles nothing, so watch the navigation state.
    stopWatching = navigationRef.addListener('state', () => {
      if (!navigationRef.getRootState()?.routes.some(({ name }) => name === CODE_SCREEN))
        settle(new DroppedCallError('The access code was not entered'));
    });
  });

  return { promise, resolve: () => settle(), reject: () => settle(new CarChangedError()) };
}
