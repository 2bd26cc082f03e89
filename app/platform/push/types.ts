/** What the sender asks the phone to show. */
export interface PushDisplay {
  title?: string;
  body?: string;
  subtitle?: string;
}

export interface PushMessage {
  id?: string;
  data?: Record<string, string>;
  /** Absent for a silent message. */
  display?: PushDisplay;
}

/** Whether the system shows the app's notifications at present. */
export type HasNotificationPermission = () => Promise<boolean>;

/**
 * Asks the owner where the system still lets the app ask.
 * Android before 13 has no such permission: the answer there is true.
 */
export type RequestNotificationPermission = () => Promise<boolean>;

/** The address of this device at the push service; "" when there is none. May reject. */
export type GetPushToken = () => Promise<string>;

/** Gives the token up; the next request gets a new one. */
export type DeletePushToken = () => Promise<void>;

/**
 * Messages that arrive while the app is in front. The system shows none of these by itself.
 * Presses on pushes arrive with those on the app's own notifications (`localNotifications`).
 */
export type SubscribeToPushMessages = (listener: (message: PushMessage) => void) => () => void;
