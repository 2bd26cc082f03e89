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

import { DroppedCallError, isZeltoSDKError } from './failures';

const SHOWN_FOR = 5000;

function getCode(failure: unknown): string {
  if (isZeltoSDKError(failure)) return failure.code;
  if (!(failure instanceof Error)) return String(failure);
  return failure.cause === undefined ? failure.name : String(failure.cause);
}

/** A refusal of the platform travels as the `cause` of an error. */
function getZeltoFailureText(failure: unknown): string {
  const { errorBoundary, telematics } = localizedStrings;
  if (isHttpClientError(failure) || hasNoResponse(failure))
    return getFailureText(failure, errorBoundary.title);
  const code = getCode(failure);
  return lookUpText(telematics.messageCodes, code) || `${errorBoundary.title}\nReason: ${code}`;
}

/**
 * Shows a failure, in place of the progress toast with the given id, and with the name of the car if its VIN is given.
 * A dropped call only ends that toast.
 */
export function useZeltoTelematicsErrorCodeHandler() {
  const client = useQueryClient();
  const dispatch = useToastsDispatch();
  return useCallback(
    (failure: unknown, id?: string, vin?: string | null) => {
      if (failure instanceof DroppedCallError) {
        if (id) dispatch({ actionType: 'hide-by-id', id });
        return;
      }
      const toast = {
        type: ToastType.Error,
        message: nameCarInText(client, vin, getZeltoFailureText(failure)),
        isAutoDismissible: true,
        autoDismissTimeout: SHOWN_FOR,
      };
      dispatch(id ? { actionType: 'distinct-id-push', id, ...toast } : { actionType: 'push', ...toast });
    },
    [client, dispatch],
  );
}
