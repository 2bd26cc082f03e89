export interface NotificationChannel {
  id: string;
  name: string;
}

export interface LocalNotification {
  /** Replaces a shown notification of the same id. */
  id?: string;
  channelId: string;
  title?: string;
  body?: string;
  subtitle?: string;
  data?: Record<string, string>;
}

export interface NotificationPress {
  /** Missing for pushes that the system has shown: it keeps their data only. */
  title?: string;
  data?: Record<string, unknown>;
}

/**
 * Creates the channel or updates its name: default sound and importance, shown in full on the lock screen,
 * with badge, lights and vibration.
 */
export type CreateNotificationChannel = (channel: NotificationChannel) => Promise<void>;

/** Shows the notification at once, also while the app is in front, and gives its id. */
export type DisplayNotification = (notification: LocalNotification) => Promise<string>;

export type CancelNotification = (id: string) => Promise<void>;

/** The number on the app's icon; 0 removes it. Launchers without badges ignore it. */
export type SetBadgeCount = (count: number) => Promise<void>;

/**
 * The press that opened the app's window. Everybody asks when the app is first drawn there; whoever asks later
 * gets nothing.
 */
export type GetLaunchPress = () => NotificationPress | undefined;

/**
 * Presses on any notification of the app, pushes shown by the system included, whether the app was in front
 * or in the background. The press that opened its window is not among them.
 */
export type SubscribeToNotificationPresses = (listener: (press: NotificationPress) => void) => () => void;
