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

const SUCCESS_TOAST_MS = 7000;

export interface CarCommandOptions {
  /** Identifies the car's toast that shows the progress, then the success or the failure. */
  toastId?: string;
  process?: string;
  success?: string;
  /** Shows no toasts, not even for a failure. */
  isQuiet?: boolean;
  onNeedVerify?: () => void;
  /** Whether the car's state shows the effect. The command then ends without waiting for its response. */
  isDone?: (state: ZAVVehicleState) => boolean;
  /** Awaited after the new state is cached and before the success toast. */
  onSuccess?: () => unknown;
}

/**
 * Returns a function that sends a command to the car that was active during the render. It caches the returned state,
 * shows toasts, and resolves with whether the command succeeded. Never rejects.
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
    // The toast id contains the VIN, so that one car's success does not replace the progress of another.
    const id = toastId ? `${info.activeVIN}.${toastId}` : aLogger.createId();
    const toast = { actionType: 'distinct-id-push', id, type: ToastType.Success } as const;
    const nameCar = (text: string) => nameCarInText(client, info.activeVIN, text);
    const hideToast = () => dispatch({ actionType: 'hide-by-id', id });
    // Locked app: reject waiting commands, as the engine must not start unexpectedly hours later.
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
          // After the access code is entered, the command is wanted again, even if the app was locked.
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
      // Refetch the state: the car may have executed the command despite the error.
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
        autoDismissTimeout: SUCCESS_TOAST_MS,
      });
    } else if (process) hideToast();
    return true;
  };
}
