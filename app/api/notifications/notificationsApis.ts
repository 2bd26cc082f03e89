/*
 * Gathers the notification groups in one array; a new group must be added here to be included.
 */
import { NotificationConfigsApi } from './NotificationConfigsApi';
import { NotificationsApi } from './NotificationsApi';
import { PushNotificationsApi } from './PushNotificationsApi';

export const notificationsApis = [NotificationConfigsApi, NotificationsApi, PushNotificationsApi];
