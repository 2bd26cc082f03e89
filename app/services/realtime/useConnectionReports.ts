import { useEffect, useEffectEvent } from 'react';

import { subscribeToNetwork } from '@/platform/network';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { socket } from './socket';

const TOAST_ID = 'ws-connection';

/** Enough to find the connection at the gateway; the logger takes longer random texts for secrets. */
const getShortId = () => `[${socket.id?.slice(0, 12)}]`;

/** Writes down what happens to the realtime connection and tells the user about trouble with it. */
export function useConnectionReports(onConnect: () => void): void {
  const dispatch = useToastsDispatch();
  const handleConnect = useEffectEvent(onConnect);

  useEffect(() => {
    const { ws } = localizedStrings;
    const hideToast = () => dispatch({ actionType: 'hide-by-id', id: TOAST_ID });
    const show = (type: ToastType, message: string, isUnderWay = false) =>
      dispatch({
        actionType: 'distinct-id-push',
        id: TOAST_ID,
        type,
        message,
        isAutoDismissible: !isUnderWay,
        showActivityIndicator: isUnderWay,
      });

    // The client tries again every few seconds for as long as an outage lasts. The user hears of it once.
    let isOutage = false;
    let isFailureTold = false;
    let isReconnecting = false;
    // Told by the notice of the weak connection, which explains this one.
    let isInternetAway = false;
    const stopWatchingNetwork = subscribeToNetwork(({ isInternetReachable }) => {
      if (isInternetReachable === null) return;
      isInternetAway = !isInternetReachable;
      if (isInternetAway && isOutage) hideToast();
    });

    const handleAttempt = () => {
      isOutage = true;
      isReconnecting = true;
      if (!isFailureTold && !isInternetAway) show(ToastType.Info, ws.reconnect, true);
    };
    const tellFailure = () => {
      isOutage = true;
      if (isFailureTold || isInternetAway) return;
      isFailureTold = true;
      show(ToastType.Error, isReconnecting ? ws.reconnectFailed : ws.connectionFailed);
    };
    const tellReturn = () => {
      if (isOutage) show(ToastType.Success, ws.reconnected);
      isOutage = false;
      isFailureTold = false;
      isReconnecting = false;
    };
    const handleClose = () => {
      // The app has given the connection up: nothing else would ever end the toast of the attempt.
      if (isReconnecting && !isFailureTold && !socket.active) {
        isOutage = false;
        hideToast();
      }
      isReconnecting = false;
    };

    socket.on('connect', () => {
      aLogger.info(`${getShortId()} Socket.io connection established`);
      tellReturn();
      handleConnect();
    });
    socket.on('disconnect', (reason, details) => {
      const description = details && 'description' in details ? details.description : undefined;
      const explanation = description ? `, description: ${String(description)}.` : '';
      aLogger.info(`Socket.io disconnected. Reason: ${reason}${explanation}`, description);
    });
    socket.on('connect_error', (cause) => {
      // The client itself tries again after a lost network, and only then; a refusal is worth a report.
      const report = socket.active ? aLogger.warn : aLogger.error;
      report(new Error(`${getShortId()} Socket.io connection error`, { cause }));
      tellFailure();
    });
    socket.io.on('reconnect_attempt', handleAttempt);
    socket.io.on('close', handleClose);

    return () => {
      // Nobody below this provider is left to listen.
      socket.removeAllListeners();
      socket.disconnect();
      // The manager's other listeners are the client's own.
      socket.io.off('close', handleClose).off('reconnect_attempt', handleAttempt);
      stopWatchingNetwork();
    };
  }, [dispatch]);
}
