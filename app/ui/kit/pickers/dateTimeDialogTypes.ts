export interface DateTimeDialogSettings {
  minimumDate?: Date;
  maximumDate?: Date;
  minuteInterval?: 1 | 2 | 3 | 4 | 5 | 6 | 10 | 12 | 15 | 20 | 30;
  locale?: string;
  title?: string;
  confirmText?: string;
  cancelText?: string;
}

export interface DateTimeDialogProps extends DateTimeDialogSettings {
  /** "date" keeps the time of day, "time" keeps the day. */
  mode: 'date' | 'time';
  isOpen: boolean;
  date: Date;
  title: string;
  confirmText: string;
  cancelText: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
  testID?: string;
}
