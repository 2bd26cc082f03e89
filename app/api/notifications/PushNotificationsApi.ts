/*
 * Describes three requests that tie a device's push token to the signed-in user or undo that. They
 * share one body type, whose only field is the token, so the path alone decides the effect.
 * Deleting is a POST too, with the token in the body.
 */
import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

import type { PushNotificationDto } from './notificationRecords';

/**
 * The tuple label and the name given to `json` must stay equal, here `pushNotificationDto`.
 */
export class PushNotificationsApi extends defineApi('PushNotificationsApi', '/notifications', {
  pushNotificationControllerAddToken: op<[pushNotificationDto: PushNotificationDto]>(
    'POST',
    '/v1/push-notifications/add-token',
    [json('pushNotificationDto', 'required')],
    'secured',
  ),
  pushNotificationControllerDeleteToken: op<[pushNotificationDto: PushNotificationDto]>(
    'POST',
    '/v1/push-notifications/delete-token',
    [json('pushNotificationDto', 'required')],
    'secured',
  ),
  /** The device stays registered, but without a user. */
  pushNotificationControllerRemoveUser: op<[pushNotificationDto: PushNotificationDto]>(
    'POST',
    '/v1/push-notifications/remove-user',
    [json('pushNotificationDto', 'required')],
    'secured',
  ),
}) {}
