export interface NotificationChannel {
  id: string;
  name: string;
}

export interface LocalNotification {
  /** A visible notification with the same id is replaced. */
  id?: string;
  channelId: string;
  title?: string;
  body?: string;
  subtitle?: string;
  data?: Record<string, string>;
}

export interface NotificationTap {
  /** Undefined for pushes that the system has shown: it keeps only their data. */
  title?: string;
  data?: Record<string, unknown>;
}

/**
 * Creates the channel or changes its name. It has default sound and importance, badge, lights and vibration,
 * and shows its content on the lock screen.
 */
export type CreateNotificationChannel = (channel: NotificationChannel) => Promise<void>;

/** Shows the notification immediately, also while the app is in the foreground. Resolves to its id. */
export type DisplayNotification = (notification: LocalNotification) => Promise<string>;

/** The number on the app's icon. 0 removes it. Some launchers do not support badges. */
export type SetBadgeCount = (count: number) => Promise<void>;

/** The notification whose tap opened the app. Later calls than in the first render return undefined. */
export type GetLaunchTap = () => NotificationTap | undefined;

/**
 * Reports taps on all notifications of the app, including pushes that the system has shown. The tap that
 * opened the app is reported only by `GetLaunchTap`.
 */
export type SubscribeToNotificationTaps = (listener: (tap: NotificationTap) => void) => () => void;
