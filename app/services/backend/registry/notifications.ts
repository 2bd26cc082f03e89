import { NotificationConfigsApi as NotificationConfigsApiClass } from '@/api/notifications/NotificationConfigsApi';
import { NotificationsApi as NotificationsApiClass } from '@/api/notifications/NotificationsApi';
import { PushNotificationsApi as PushNotificationsApiClass } from '@/api/notifications/PushNotificationsApi';

import { createAuthorisedApi } from '../createApi';

export const PushNotificationsApi = createAuthorisedApi(PushNotificationsApiClass);
export const NotificationsApi = createAuthorisedApi(NotificationsApiClass);
export const NotificationConfigsApi = createAuthorisedApi(NotificationConfigsApiClass);
