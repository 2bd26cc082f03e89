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

import { isRunning, showUnconfirmed, trackRequest, type WayToLook } from './sentRequests';

export interface SendOptions<Arguments extends unknown[], Result> {
  /** Read again before `onSuccess`; after a failure too, as a request without an answer may have arrived. */
  refreshes?: readonly QueryKey[];
  /** Also runs when the user has left meanwhile: leave the screen through `useWayBack`. */
  onSuccess?: (result: Result, ...args: Arguments) => unknown;
  /** The toast's text; by default the backend's own words, or that there is no connection. */
  failureText?: string | ((failure: unknown) => string);
  /** For what must not be sent twice by mistake, also from another screen. The request goes through `makeOnce`. */
  once?: {
    /** "visit 70101": the same for two requests of which the second may be a duplicate. */
    getKey: (...args: Arguments) => string;
    /**
     * For the dialog after a missing response, which comes in place of `onFailure`, and again before the next request.
     * Leave it out where a duplicate does little harm, as for a comment: a toast says it, and nothing is asked.
     */
    getWay?: (...args: Arguments) => WayToLook;
  };
  /**
   * Tells the failure in place of the toast: in the form, in a dialog. It has been logged. Not called for an
   * `UnconfirmedRequestError`, whose toast says that the request may have arrived.
   */
  onFailure?: (failure: unknown, ...args: Arguments) => unknown;
}

/**
 * One press, one request. While it runs, `send` starts nothing, also before the button has been redrawn, and
 * gives the promise of the running one, which never rejects. A user who leaves hears no more of it, and it does
 * not hold up the next one.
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
    // Not through `onFailure`: a screen's own text may advise the user to send it again.
    if (key && isRunning(key)) return showError(localizedStrings.alerts.serviceRequest.onTheWayText);
    const session = getSessionSignal();
    let result: Result;
    try {
      const makeRequest = () => request(...args);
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
    await refreshQueries(client, refreshes);
    if (session.aborted) return;
    await onSuccess?.(result, ...args);
  };

  const send = (...args: Arguments): Promise<void> => {
    if (running.current) return running.current;
    setIsSending(true);
    const sending = run(args)
      // What goes wrong after the request is no failure of the request: the user must not send it again.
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
