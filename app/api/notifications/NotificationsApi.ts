import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { NotificationResponseTypeEnum } from './enumerations';
import type { DeleteNotificationsDto, NotificationResponse } from './notificationRecords';

const filter = [query('filter[isRead]'), query('filter[types][]')];

export class NotificationsApi extends defineApi('NotificationsApi', '/notifications', {
  notificationControllerCount: op<
    [filterIsRead?: boolean, filterTypes?: NotificationResponseTypeEnum[]],
    number
  >('GET', '/v1/notifications/count', filter, 'secured'),
  notificationControllerCountTest: op<[filterIsRead?: boolean, filterTypes?: NotificationResponseTypeEnum[]]>(
    'GET',
    '/v1/notifications/count-test',
    filter,
    'secured',
  ),
  notificationControllerDelete: op<[deleteNotificationsDto: DeleteNotificationsDto]>(
    'POST',
    '/v1/notifications/delete',
    [json('deleteNotificationsDto', 'required')],
    'secured',
  ),
  notificationControllerDeleteAll: op('POST', '/v1/notifications/delete-all', [], 'secured'),
  notificationControllerFindMany: op<
    [
      pageTake?: number,
      pageSkip?: number,
      filterIsRead?: boolean,
      filterTypes?: NotificationResponseTypeEnum[],
    ],
    PagedListResponse<NotificationResponse>
  >('GET', '/v1/notifications', [query('page[take]'), query('page[skip]'), ...filter], 'secured'),
  notificationControllerRead: op<[deleteNotificationsDto: DeleteNotificationsDto]>(
    'POST',
    '/v1/notifications/read',
    [json('deleteNotificationsDto', 'required')],
    'secured',
  ),
  notificationControllerReadAll: op('POST', '/v1/notifications/read-all', [], 'secured'),
  /** `title` is the title of the tapped push message. An empty title is rejected. */
  notificationControllerSetOpened: op<[title: string]>(
    'PATCH',
    '/v1/notifications/{title}/set-opened',
    [],
    'secured',
  ),
  notificationControllerSetReached: op<[title: string]>(
    'PATCH',
    '/v1/notifications/{title}/set-reached',
    [],
    'secured',
  ),
}) {}
