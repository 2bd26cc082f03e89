export interface AlertButton {
  text: string;
  style?: 'cancel' | 'destructive';
}

export interface AlertOptions {
  title: string;
  message?: string;
  /** At most three. */
  buttons: readonly AlertButton[];
  /** Can also be closed by a tap outside or with the system's back button. */
  isDismissible?: boolean;
}

export const NO_BUTTON: number = -1;

/** A native-looking dialog. Resolves to the index of the tapped button, or to `NO_BUTTON`. */
export type ShowAlert = (options: AlertOptions) => Promise<number>;
