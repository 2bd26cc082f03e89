import type { NotificationResponseEntityEnum, NotificationResponseTypeEnum } from './enumerations';

/** The data of a push message has the same keys. */
export interface NotificationResponse {
  id: string;
  title: string;
  description: string;
  createdAt: string;
  isRead: boolean;
  type: NotificationResponseTypeEnum;
  entity?: NotificationResponseEntityEnum | null;
  entityId?: string | null;
  /** Link to open. Only for the types "shop" and "advertisement". */
  url?: string | null;
  /** For background jobs: the type of the job, which `NotificationPayloadResponseTypeEnum` does not list. */
  payload?: { type?: string } | null;
}

export interface DeleteNotificationsDto {
  notificationIds: string[];
}

/** Whether the user wants this kind of push. Always send all kinds: the service replaces the whole object. */
export type ConfigNotificationDto = Record<string, boolean>;

export interface PushNotificationDto {
  /** The device's push token. */
  pushToken: string;
}
