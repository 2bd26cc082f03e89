export interface AlertButton {
  text: string;
  style?: 'cancel' | 'destructive';
}

export interface AlertOptions {
  title: string;
  message?: string;
  /** Three at most. */
  buttons: readonly AlertButton[];
  /** A tap outside or the system's back button closes it too. */
  isDismissible?: boolean;
}

export const NO_BUTTON: number = -1;

/** A plain dialog in the system's manner. Gives the place of the pressed button in the list, or `NO_BUTTON`. */
export type ShowAlert = (options: AlertOptions) => Promise<number>;
