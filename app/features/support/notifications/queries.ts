import { useInfiniteQuery, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type { NotificationResponseTypeEnum } from '@/api/notifications/enumerations';
import type {
  ConfigNotificationDto,
  DeleteNotificationsDto,
  NotificationResponse,
} from '@/api/notifications/notificationRecords';
import { NotificationConfigsApi, NotificationsApi } from '@/services/backend/registry/notifications';
import { pagesOf } from '@/services/query/pagesOf';
import type { PagedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';

import { notificationKeysEnum } from './bellQueries';

export interface NotificationFilter {
  pageTake: number;
  /** Undefined: both read and unread. */
  filterIsRead?: boolean;
  /** Empty: all kinds. */
  filterTypes: NotificationResponseTypeEnum[];
}

export const useNotificationsAllInfinityQuery = (
  filter: NotificationFilter,
  options?: PagedQueryOverrides<PagedListResponse<NotificationResponse>>,
) =>
  useInfiniteQuery({
    queryKey: [notificationKeysEnum.notificationsAll, filter],
    ...pagesOf((skip) =>
      NotificationsApi.notificationControllerFindMany(
        filter.pageTake,
        skip,
        filter.filterIsRead,
        filter.filterTypes,
      ),
    ),
    ...options,
  });

export const useNotificationDeleteMutation = () =>
  useMutation({
    mutationFn: (body: DeleteNotificationsDto) => NotificationsApi.notificationControllerDelete(body),
  });

export const useNotificationDeleteAllMutation = () =>
  useMutation({ mutationFn: () => NotificationsApi.notificationControllerDeleteAll() });

export const useNotificationReadAllMutation = () =>
  useMutation({ mutationFn: () => NotificationsApi.notificationControllerReadAll() });

export const configKey = [notificationKeysEnum.notificationsConfig];

export const useConfigNotificationsQuery = (options?: QueryOverrides<ConfigNotificationDto>) =>
  useQuery<ConfigNotificationDto>({
    queryKey: configKey,
    queryFn: async () => readRecord(await NotificationConfigsApi.configNotificationControllerGetConfig()),
    ...options,
  });

/**
 * Accepts only the changed kinds. The service replaces the whole config, so `scope` makes the requests run one after
 * another, each with the result of the previous one.
 */
export function useConfigNotificationUpdateValueMutation() {
  const client = useQueryClient();
  return useMutation({
    mutationKey: configKey,
    scope: { id: notificationKeysEnum.notificationsConfig },
    mutationFn: async (changes: ConfigNotificationDto) => {
      const stored = client.getQueryData<ConfigNotificationDto>(configKey);
      if (!stored) throw new Error('The notification settings are not loaded');
      const config = { ...stored, ...changes };
      await NotificationConfigsApi.configNotificationControllerUpdateValue(config);
      // Cancel running fetches: they may have started before the change and would restore the old value.
      await client.cancelQueries({ queryKey: configKey });
      client.setQueryData(configKey, config);
      void client.invalidateQueries({ queryKey: configKey });
    },
  });
}
