import { useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect, useMemo, useRef, useState } from 'react';

import type { NotificationResponse } from '@/api/notifications/notificationRecords';
import { NotificationsApi } from '@/services/backend/registry/notifications';
import { getFailureText } from '@/services/errors/getFailureText';
import { aLogger } from '@/services/logger/aLogger';
import { refreshQueries } from '@/services/query/refreshQueries';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { notificationKeysEnum } from './bellQueries';
import { filterOptimisticNotificationsInPagination } from './filterOptimisticNotificationsInPagination';
import {
  type NotificationFilter,
  useNotificationDeleteAllMutation,
  useNotificationDeleteMutation,
  useNotificationReadAllMutation,
} from './queries';
import { handlePushNotificationPress } from '../pushes/pushPress';

const lists = [notificationKeysEnum.notificationsAll];
const counts = [notificationKeysEnum.notificationsCount];

type IsGone = (notification: NotificationResponse) => boolean;

/** What the user does to the list of this filter. The handlers keep their identity. */
export function useNotificationActions(filter: NotificationFilter) {
  const client = useQueryClient();
  const showError = useErrorToast();
  const { mutateAsync: deleteSome } = useNotificationDeleteMutation();
  const { mutateAsync: deleteAll } = useNotificationDeleteAllMutation();
  const { mutateAsync: readAll } = useNotificationReadAllMutation();

  // Items are only hidden until the service agrees: no refetch brings them back early, and a failure loses none.
  const [removals, setRemovals] = useState<IsGone[]>([]);

  const latest = useRef({ filter, showError });
  useLayoutEffect(() => {
    latest.current = { filter, showError };
  });

  const handlers = useMemo(() => {
    const markedAsRead = new Set<string>();
    const refresh = () => void refreshQueries(client, [lists, counts]);
    const tellFailure = (failure: unknown) => {
      aLogger.debugError(failure);
      latest.current.showError(getFailureText(failure));
    };

    const remove = async (isGone: IsGone, request: () => Promise<unknown>) => {
      setRemovals((running) => [...running, isGone]);
      try {
        await request();
        await client.cancelQueries({ queryKey: lists });
        client.removeQueries({ queryKey: lists, type: 'inactive' });
        filterOptimisticNotificationsInPagination<NotificationResponse>(
          client,
          latest.current.filter,
          (notification) => !isGone(notification),
        );
      } catch (failure) {
        tellFailure(failure);
      }
      setRemovals((running) => running.filter((removal) => removal !== isGone));
      refresh();
    };

    return {
      handleOpen: (notification: NotificationResponse) => {
        const { id } = notification;
        // Once is enough, however often it is pressed.
        if (!markedAsRead.has(id)) {
          markedAsRead.add(id);
          NotificationsApi.notificationControllerRead({ notificationIds: [id] }).then(refresh, (failure) => {
            markedAsRead.delete(id);
            aLogger.debugError(failure);
          });
        }
        handlePushNotificationPress(notification).catch(tellFailure);
      },
      handleDeleteNotification: (id: string) =>
        void remove(
          (notification) => notification.id === id,
          () => deleteSome({ notificationIds: [id] }),
        ),
      handleClearAll: () => void remove(() => true, deleteAll),
      handleReadAll: () => void readAll().then(refresh, tellFailure),
    };
  }, [client, deleteSome, deleteAll, readAll]);

  const isShown = (notification: NotificationResponse) => !removals.some((isGone) => isGone(notification));
  return { ...handlers, isShown };
}
