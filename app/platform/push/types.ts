export interface PushDisplay {
  title?: string;
  body?: string;
  subtitle?: string;
}

export interface PushMessage {
  id?: string;
  data?: Record<string, string>;
  /** Undefined for a silent push. */
  display?: PushDisplay;
}

export type HasNotificationPermission = () => Promise<boolean>;

/** Shows a prompt only if the system still allows it. Before Android 13 always resolves to true. */
export type RequestNotificationPermission = () => Promise<boolean>;

/** The push token of this device, or "" if there is none. May reject. */
export type GetPushToken = () => Promise<string>;

/** Deletes the push token. The next `GetPushToken` returns a new one. */
export type DeletePushToken = () => Promise<void>;

/**
 * Reports pushes that arrive while the app is in the foreground. The system does not show them. Taps on
 * pushes are reported by `localNotifications`.
 */
export type SubscribeToPushMessages = (listener: (message: PushMessage) => void) => () => void;
