import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { NotificationResponseTypeEnum } from '@/api/notifications/enumerations';
import { NotificationsApi } from '@/services/backend/registry/notifications';
import { readNumber } from '@/services/query/responses';

// The top bar imports this file at start-up, so keep it small. Queries that only screens need are in `queries.ts`.

export const notificationKeysEnum = {
  notificationsAll: 'notifications/all',
  notificationsCount: 'notifications/count',
  notificationsConfig: 'notifications/config',
} as const;

export const getNotificationsCountQueryKey = (filterIsRead: boolean) =>
  [notificationKeysEnum.notificationsCount, { filterIsRead }] as const;

export function useNotificationsCountQuery(
  filterIsRead: boolean,
  options?: Partial<UseQueryOptions<number>>,
) {
  return useQuery<number>({
    queryKey: getNotificationsCountQueryKey(filterIsRead),
    queryFn: async () => readNumber(await NotificationsApi.notificationControllerCount(filterIsRead)),
    staleTime: 15 * 60_000,
    ...options,
  });
}

export const communityFilters: NotificationResponseTypeEnum[] = [
  NotificationResponseTypeEnum.CommunityCommentComments,
  NotificationResponseTypeEnum.CommunityCommentLikes,
  NotificationResponseTypeEnum.CommunityFollowers,
  NotificationResponseTypeEnum.CommunityPostComments,
  NotificationResponseTypeEnum.CommunityPostLikes,
  NotificationResponseTypeEnum.CommunityPostStatus,
  NotificationResponseTypeEnum.CommunityProfileBan,
];
