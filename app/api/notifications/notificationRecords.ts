import type { NotificationResponseEntityEnum, NotificationResponseTypeEnum } from './enumerations';

/** One of the user's notifications. The data of a push message has the same keys. */
export interface NotificationResponse {
  id: string;
  title: string;
  description: string;
  createdAt: string;
  isRead: boolean;
  type: NotificationResponseTypeEnum;
  entity?: NotificationResponseEntityEnum | null;
  entityId?: string | null;
  /** Link to open, of the kinds "shop" and "advertisement". */
  url?: string | null;
  /** Of a background job, `type` is the kind of job, which `NotificationPayloadResponseTypeEnum` lacks. */
  payload?: { type?: string } | null;
}

export interface DeleteNotificationsDto {
  notificationIds: string[];
}

/** By kind of push: whether the user wants it. Always sent whole. */
export type ConfigNotificationDto = Record<string, boolean>;

export interface PushNotificationDto {
  /** This device's address at the push service. */
  pushToken: string;
}
