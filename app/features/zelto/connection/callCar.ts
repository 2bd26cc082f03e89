import { getSessionSignal } from '@/services/auth/tokens/session';
import { aLogger } from '@/services/logger/aLogger';

import { INVALID_TASK_ID_CODE, INVALID_TOKEN_CODE } from '../constants';
import { DroppedCallError, hasSDKCode } from './failures';
import type { ZeltoTelematicsInfoContextValue } from './useZeltoTelematicsInfo';

export interface CallCarOptions {
  /** Called just before the access code screen opens, to close what would cover it. */
  onNeedVerify?: () => void;
  /** Called when the task has expired. The next attempt waits for the user to enter the access code. */
  onStaleTask?: () => void;
}

/**
 * Runs an SDK operation that needs the access code. An expired task asks for the code again, an invalid token is
 * renewed once; then `operation` runs again, so it must not depend on values that change meanwhile. Rejects with a
 * `DroppedCallError` if the active car or the user has changed.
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
    await info.verifyAuthority(onNeedVerify, vin).finally(dropAfterSignOut);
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
