import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

import { nameCarInText } from '@/features/cars/nameCarInText';
import { isHttpClientError } from '@/services/errors/apiErrorBody';
import { getFailureText } from '@/services/errors/getFailureText';
import { hasNoResponse } from '@/services/errors/hasNoResponse';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { lookUpText } from '@/services/locale/lookUpText';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { CarChangedError, DroppedCallError, isZeltoSDKError } from './failures';

const TOAST_DURATION_MS = 5000;

function getCode(failure: unknown): string {
  if (isZeltoSDKError(failure)) return failure.code;
  if (!(failure instanceof Error)) return String(failure);
  return failure.cause === undefined ? failure.name : String(failure.cause);
}

/** The platform's error code is in the `cause` of the error. */
function getZeltoFailureText(failure: unknown): string {
  const { errorBoundary, telematics } = localizedStrings;
  if (isHttpClientError(failure) || hasNoResponse(failure))
    return getFailureText(failure, errorBoundary.title);
  const code = getCode(failure);
  return lookUpText(telematics.messageCodes, code) || `${errorBoundary.title}\nReason: ${code}`;
}

/**
 * Returns a function that shows an error toast. `id` replaces the progress toast with that id, and `vin` adds the
 * name of the car. For a `DroppedCallError` other than `CarChangedError`, it only hides the progress toast.
 */
export function useZeltoTelematicsErrorCodeHandler() {
  const client = useQueryClient();
  const dispatch = useToastsDispatch();
  return useCallback(
    (failure: unknown, id?: string, vin?: string | null) => {
      if (failure instanceof DroppedCallError && !(failure instanceof CarChangedError)) {
        if (id) dispatch({ actionType: 'hide-by-id', id });
        return;
      }
      const toast = {
        type: ToastType.Error,
        message: nameCarInText(client, vin, getZeltoFailureText(failure)),
        isAutoDismissible: true,
        autoDismissTimeout: TOAST_DURATION_MS,
      };
      dispatch(id ? { actionType: 'distinct-id-push', id, ...toast } : { actionType: 'push', ...toast });
    },
    [client, dispatch],
  );
}
