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

/** The system's own dialog. Gives the place of the pressed button in the list, -1 when none was pressed. */
export type ShowAlert = (options: AlertOptions) => Promise<number>;
