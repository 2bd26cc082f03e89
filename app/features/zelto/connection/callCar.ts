import { getSessionSignal } from '@/services/auth/tokens/session';
import { aLogger } from '@/services/logger/aLogger';

import { INVALID_TASK_ID_CODE, INVALID_TOKEN_CODE } from '../constants';
import { DroppedCallError, hasSDKCode } from './failures';
import type { ZeltoTelematicsInfoContextValue } from './useZeltoTelematicsInfo';

export interface CallCarOptions {
  /** The screen of the access code is about to open: close what would lie over it. */
  onNeedVerify?: () => void;
  /** The attempt has ended, and the next one waits for the user. */
  onStaleTask?: () => void;
}

/**
 * The one way to an SDK operation that needs the access code. A stale task asks for the code and a stale token is
 * renewed, once; then `operation` runs again, so it must hold its values itself. It is meant for the car that is
 * `info.activeVIN`, and fails with a `DroppedCallError` rather than reach another car or another user.
 */
export async function callCar<Result>(
  info: ZeltoTelematicsInfoContextValue,
  operation: () => Promise<Result>,
  { onNeedVerify, onStaleTask }: CallCarOptions = {},
): Promise<Result> {
  const vin = info.activeVIN;
  if (!vin) throw new Error('No active vin found');
  const session = getSessionSignal();
  const dropAfterSignOut = () => {
    if (session.aborted) throw new DroppedCallError('The user has signed out');
  };

  let mayRenewToken = true;
  for (;;) {
    await info.verifyAuthority(onNeedVerify, vin);
    dropAfterSignOut();
    try {
      const result = await operation().finally(dropAfterSignOut);
      info.refreshTaskCreationDate(vin);
      return result;
    } catch (failure) {
      if (hasSDKCode(failure, INVALID_TASK_ID_CODE)) {
        onStaleTask?.();
        info.clearCachedTaskInfo(vin);
      } else if (hasSDKCode(failure, INVALID_TOKEN_CODE) && mayRenewToken) {
        mayRenewToken = false;
        await info.retrieveNewTokenAndUpdate(vin);
      } else {
        throw failure;
      }
      aLogger.debugError(failure);
    }
  }
}
