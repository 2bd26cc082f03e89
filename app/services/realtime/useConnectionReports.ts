import { useEffect, useEffectEvent } from 'react';

import { subscribeToNetwork } from '@/platform/network';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

import { socket } from './socket';

const TOAST_ID = 'ws-connection';

/** Enough to find the connection in the gateway's log. The logger would mask a longer id as a secret. */
const getShortId = () => `[${socket.id?.slice(0, 12)}]`;

/** Logs events of the realtime connection, and shows connection problems in a toast. */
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

    // Socket.IO tries to reconnect every few seconds. Show the error only once for each outage.
    let isOutage = false;
    let isErrorShown = false;
    let isReconnecting = false;
    // Another toast already shows that the device is offline.
    let isOffline = false;
    const stopWatchingNetwork = subscribeToNetwork(({ isInternetReachable }) => {
      if (isInternetReachable === null) return;
      isOffline = !isInternetReachable;
      if (isOffline && isOutage) hideToast();
    });

    const handleAttempt = () => {
      isOutage = true;
      isReconnecting = true;
      if (!isErrorShown && !isOffline) show(ToastType.Info, ws.reconnect, true);
    };
    const showError = () => {
      isOutage = true;
      if (isErrorShown || isOffline) return;
      isErrorShown = true;
      show(ToastType.Error, isReconnecting ? ws.reconnectFailed : ws.connectionFailed);
    };
    const showRecovery = () => {
      if (isOutage) show(ToastType.Success, ws.reconnected);
      isOutage = false;
      isErrorShown = false;
      isReconnecting = false;
    };
    const handleClose = () => {
      // The app has closed the connection: hide the toast, because no further event would do that.
      if (isReconnecting && !isErrorShown && !socket.active) {
        isOutage = false;
        hideToast();
      }
      isReconnecting = false;
    };

    socket.on('connect', () => {
      aLogger.info(`${getShortId()} Socket.io connection established`);
      showRecovery();
      handleConnect();
    });
    socket.on('disconnect', (reason, details) => {
      const description = details && 'description' in details ? details.description : undefined;
      const explanation = description ? `, description: ${String(description)}.` : '';
      aLogger.info(`Socket.io disconnected. Reason: ${reason}${explanation}`, description);
    });
    socket.on('connect_error', (cause) => {
      // If not `active`, the server has rejected the connection. Otherwise Socket.IO reconnects by itself.
      const report = socket.active ? aLogger.warn : aLogger.error;
      report(new Error(`${getShortId()} Socket.io connection error`, { cause }));
      showError();
    });
    socket.io.on('reconnect_attempt', handleAttempt);
    socket.io.on('close', handleClose);

    return () => {
      // All users of the socket are children of this provider, so they are unmounted too.
      socket.removeAllListeners();
      socket.disconnect();
      // Only our own listeners: Socket.IO has added others to the manager.
      socket.io.off('close', handleClose).off('reconnect_attempt', handleAttempt);
      stopWatchingNetwork();
    };
  }, [dispatch]);
}
