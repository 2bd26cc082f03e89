import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

import type { ConfigNotificationDto } from './notificationRecords';

export class NotificationConfigsApi extends defineApi('NotificationConfigsApi', '/notifications', {
  configNotificationControllerGetConfig: op<[], ConfigNotificationDto>('GET', '/v1/configs', [], 'secured'),
  configNotificationControllerUpdateValue: op<[configNotificationDto: ConfigNotificationDto]>(
    'PATCH',
    '/v1/configs',
    [json('configNotificationDto', 'required')],
    'secured',
  ),
}) {}
