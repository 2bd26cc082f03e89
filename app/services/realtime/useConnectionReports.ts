import { useEffect, useEffectEvent } from 'react';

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
    let isReconnecting = false;
    const show = (type: ToastType, message: string, isUnderWay = false) => {
      isReconnecting = isUnderWay;
      dispatch({
        actionType: 'distinct-id-push',
        id: TOAST_ID,
        type,
        message,
        isAutoDismissible: !isUnderWay,
        showActivityIndicator: isUnderWay,
      });
    };
    const handleClose = () => {
      // The app has given the connection up: nothing else would ever end the toast of the attempts.
      if (isReconnecting && !socket.active) dispatch({ actionType: 'hide-by-id', id: TOAST_ID });
      isReconnecting = false;
    };

    socket.on('connect', () => {
      aLogger.info(`${getShortId()} Socket.io connection established`);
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
      show(ToastType.Error, ws.connectionFailed);
    });
    socket.io.on('reconnect_attempt', () => show(ToastType.Info, ws.reconnect, true));
    socket.io.on('reconnect', () => show(ToastType.Success, ws.reconnected));
    socket.io.on('reconnect_error', () => show(ToastType.Error, ws.reconnectFailed));

    socket.io.on('close', handleClose);

    return () => {
      // Nobody below this provider is left to listen.
      socket.removeAllListeners();
      socket.disconnect();
      // The manager's other listeners are the client's own.
      socket.io.off('close', handleClose);
      socket.io.off('reconnect_attempt').off('reconnect').off('reconnect_error');
    };
  }, [dispatch]);
}
