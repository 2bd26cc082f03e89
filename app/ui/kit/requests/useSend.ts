import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import { userLeftListeners } from '@/services/auth/sessionListeners';
import { getSessionSignal } from '@/services/auth/tokens/session';
import { getFailureText } from '@/services/errors/getFailureText';
import { UnconfirmedRequestError } from '@/services/errors/UnconfirmedRequestError';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { isRunning, showUnconfirmed, trackRequest, type WayToCheck } from './sentRequests';

export interface SendOptions<Arguments extends unknown[], Result> {
  /**
   * Queries to refetch before `onSuccess`. Also refetched after an error, as the request may have arrived without a
   * response.
   */
  refreshes?: readonly QueryKey[];
  /** Also called when the user has left the screen meanwhile, so navigate with `useSafeNavigation`. */
  onSuccess?: (result: Result, ...args: Arguments) => unknown;
  /** The text of the error toast. By default the backend's message, or that the device is offline. */
  failureText?: string | ((failure: unknown) => string);
  /**
   * For requests that must not be sent twice by mistake, also from another screen. Wrap the request in `makeOnce`.
   */
  once?: {
    /** Identifies duplicates: "visit 70101". Two requests with the same key may be the same one. */
    getKey: (...args: Arguments) => string;
    /**
     * The content of the dialog that is shown instead of `onFailure` when there is no response, and again before the
     * next request. Omit it where a duplicate does little harm, as for a comment: then there is only a toast.
     */
    getWay?: (...args: Arguments) => WayToCheck;
  };
  /**
   * Shows the error instead of the toast, for example in the form. It is already logged. Not called for an
   * `UnconfirmedRequestError`, whose toast says that the request may have arrived.
   */
  onFailure?: (failure: unknown, ...args: Arguments) => unknown;
}

/**
 * Sends one request for any number of taps: while it runs, `send` returns the promise of the running one, which never
 * rejects. After a sign-out the result is ignored, and the next user can send at once.
 */
export function useSend<Arguments extends unknown[], Result>(
  request: (...args: Arguments) => Promise<Result>,
  {
    refreshes = [],
    onSuccess,
    failureText = getFailureText,
    once,
    onFailure,
  }: SendOptions<Arguments, Result> = {},
) {
  const client = useQueryClient();
  const showError = useErrorToast();
  const [isSending, setIsSending] = useState(false);
  const running = useRef<Promise<void>>(undefined);

  useEffect(
    () =>
      userLeftListeners.add(() => {
        running.current = undefined;
        setIsSending(false);
      }),
    [],
  );

  const run = async (args: Arguments) => {
    const key = once?.getKey(...args);
    if (key && (await showUnconfirmed(key, true))?.ok === false) return;
    // Not `onFailure`, whose text may ask the user to send it again.
    if (key && isRunning(key)) return showError(localizedStrings.alerts.serviceRequest.onTheWayText);
    const session = getSessionSignal();
    let result: Result;
    try {
      const makeRequest = async () => {
        const response = await request(...args);
        // Part of the request: before `onSuccess`, the user does not know the result and might send it again.
        await refreshQueries(client, refreshes);
        return response;
      };
      result = await (key ? trackRequest(key, once?.getWay?.(...args), makeRequest) : makeRequest());
    } catch (failure) {
      if (session.aborted) return;
      aLogger.debugError(failure);
      void refreshQueries(client, refreshes);
      if (key && (await showUnconfirmed(key))) return;
      if (failure instanceof UnconfirmedRequestError) showError(getFailureText(failure));
      else if (onFailure) await onFailure(failure, ...args);
      else showError(typeof failureText === 'string' ? failureText : failureText(failure));
      return;
    }
    if (session.aborted) return;
    await onSuccess?.(result, ...args);
  };

  const send = (...args: Arguments): Promise<void> => {
    if (running.current) return running.current;
    setIsSending(true);
    const sending = run(args)
      // An error after the request does not mean that the request has failed: the user must not send it again.
      .catch((failure: unknown) => void aLogger.error(failure))
      .finally(() => {
        if (running.current !== sending) return;
        running.current = undefined;
        setIsSending(false);
      });
    running.current = sending;
    return sending;
  };

  return { send, isSending };
}
