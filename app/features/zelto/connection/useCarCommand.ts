import { useQueryClient } from '@tanstack/react-query';

import { nameCarInText } from '@/features/cars/nameCarInText';
import type { ZAVCommandResult, ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { ZAVError } from '@/platform/telematicsSdk/ZAVError';
import { isBlocked, watchBlockers } from '@/platform/uiBlockers';
import { aLogger } from '@/services/logger/aLogger';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { callCar } from './callCar';
import { DroppedCallError } from './failures';
import { useZeltoTelematicsErrorCodeHandler } from './useZeltoTelematicsErrorCodeHandler';
import { useZeltoTelematicsInfo } from './useZeltoTelematicsInfo';
import { cacheCommandResult, sendToCar } from '../vehicleState/useTelematicsStateQuery';

const SUCCESS_SHOWN_FOR = 7000;

export interface CarCommandOptions {
  /** One toast for each car and id tells the progress, then the success or the failure. */
  toastId?: string;
  process?: string;
  success?: string;
  /** No toast at all, not even for a failure. */
  isQuiet?: boolean;
  onNeedVerify?: () => void;
  /** Whether the car's state shows the effect: the command then ends without waiting for its response. */
  isDone?: (state: ZAVVehicleState) => boolean;
  /** Waited for, after the car's new state is cached and before the success is told. */
  onSuccess?: () => unknown;
}

/**
 * Gives the function that sends a command or a setting through `callCar`, caches the state that it answers with
 * and tells the user. It is bound to the car that was active when it was made, never rejects, and says whether
 * the car has obeyed.
 */
export function useCarCommand() {
  const info = useZeltoTelematicsInfo();
  const client = useQueryClient();
  const dispatch = useToastsDispatch();
  const showFailure = useZeltoTelematicsErrorCodeHandler();
  const { primary400 } = useAppTheme();

  return async (
    command: () => Promise<ZAVCommandResult | void>,
    { toastId, process, success, isQuiet = false, onNeedVerify, isDone, onSuccess }: CarCommandOptions = {},
  ): Promise<boolean> => {
    // The success of one car must not pass for that of the next.
    const id = toastId ? `${info.activeVIN}.${toastId}` : aLogger.createId();
    const toast = { actionType: 'distinct-id-push', id, type: ToastType.Success } as const;
    const nameCar = (text: string) => nameCarInText(client, info.activeVIN, text);
    const hideToast = () => dispatch({ actionType: 'hide-by-id', id });
    // The app locks after hours in the background: a command that has waited so long must not start an engine.
    let hasBeenLocked = isBlocked('lock');
    const stopWatchingLock = watchBlockers(() => (hasBeenLocked ||= isBlocked('lock')));
    const attempt = () => {
      if (hasBeenLocked) throw new ZAVError('The app has been locked', 'TIMEOUT');
      if (process && !isQuiet) {
        dispatch({ ...toast, message: nameCar(process), showActivityIndicator: true, iconColor: primary400 });
      }
      return sendToCar(client, info.activeVIN, command, isDone);
    };

    try {
      const result = await callCar(info, attempt, {
        onNeedVerify: () => {
          // A user who enters the access code still wants the command, also after the lock.
          stopWatchingLock();
          onNeedVerify?.();
        },
        onStaleTask: hideToast,
      });
      await cacheCommandResult(client, info.activeVIN, result ?? undefined);
      await onSuccess?.();
    } catch (failure) {
      aLogger.debugError(failure);
      if (!isQuiet) showFailure(failure, id, info.activeVIN);
      // The car may have obeyed all the same.
      if (!(failure instanceof DroppedCallError)) await cacheCommandResult(client, info.activeVIN);
      return false;
    } finally {
      stopWatchingLock();
    }
    if (success && !isQuiet) {
      dispatch({
        ...toast,
        message: nameCar(success),
        isAutoDismissible: true,
        autoDismissTimeout: SUCCESS_SHOWN_FOR,
      });
    } else if (process) hideToast();
    return true;
  };
}
