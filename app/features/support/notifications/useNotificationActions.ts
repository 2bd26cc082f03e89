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

type IsDeleted = (notification: NotificationResponse) => boolean;

/** Handlers for the notification list with this filter. They are stable between renders. */
export function useNotificationActions(filter: NotificationFilter) {
  const client = useQueryClient();
  const showError = useErrorToast();
  const { mutateAsync: deleteSome } = useNotificationDeleteMutation();
  const { mutateAsync: deleteAll } = useNotificationDeleteAllMutation();
  const { mutateAsync: readAll } = useNotificationReadAllMutation();

  // Hide deleted items until the service confirms. So a refetch cannot show them again, and a failure restores them.
  const [removals, setRemovals] = useState<IsDeleted[]>([]);

  const latest = useRef({ filter, showError });
  useLayoutEffect(() => {
    latest.current = { filter, showError };
  });

  const handlers = useMemo(() => {
    const markedAsRead = new Set<string>();
    const refresh = () => void refreshQueries(client, [lists, counts]);
    const showFailure = (failure: unknown) => {
      aLogger.debugError(failure);
      latest.current.showError(getFailureText(failure));
    };

    const remove = async (isDeleted: IsDeleted, request: () => Promise<unknown>) => {
      setRemovals((running) => [...running, isDeleted]);
      try {
        await request();
        await client.cancelQueries({ queryKey: lists });
        client.removeQueries({ queryKey: lists, type: 'inactive' });
        filterOptimisticNotificationsInPagination<NotificationResponse>(
          client,
          latest.current.filter,
          (notification) => !isDeleted(notification),
        );
      } catch (failure) {
        showFailure(failure);
      }
      setRemovals((running) => running.filter((removal) => removal !== isDeleted));
      refresh();
    };

    return {
      handleOpen: (notification: NotificationResponse) => {
        const { id } = notification;
        // Send this only once, also after several taps.
        if (!markedAsRead.has(id)) {
          markedAsRead.add(id);
          NotificationsApi.notificationControllerRead({ notificationIds: [id] }).then(refresh, (failure) => {
            markedAsRead.delete(id);
            aLogger.debugError(failure);
          });
        }
        handlePushNotificationPress(notification).catch(showFailure);
      },
      handleDeleteNotification: (id: string) =>
        void remove(
          (notification) => notification.id === id,
          () => deleteSome({ notificationIds: [id] }),
        ),
      handleClearAll: () => void remove(() => true, deleteAll),
      handleReadAll: () => void readAll().then(refresh, showFailure),
    };
  }, [client, deleteSome, deleteAll, readAll]);

  const isShown = (notification: NotificationResponse) =>
    !removals.some((isDeleted) => isDeleted(notification));
  return { ...handlers, isShown };
}
