import type { ReactElement } from 'react';

import type { RootRouteName, RootRouteParams } from '@/navigation/routeParams';
import type { IconGlyph } from '@/ui/theme/icons';
import type { TextColor } from '@/ui/theme/textColors';

export enum ToastType {
  Success,
  Error,
  Warning,
  Info,
}

export enum NotificationActionId {
  NavigateTo = 'NavigateTo',
  /** Only closes the toast. */
  RestartApp = 'RestartApp',
  SaveToStorage = 'SaveToStorage',
  CustomCallback = 'CustomCallback',
}

type RouteTarget = {
  [Name in RootRouteName]: { screen: Name; params?: RootRouteParams[Name] };
}[RootRouteName];

export type ToastAction =
  | { type: NotificationActionId.NavigateTo; payload: RouteTarget }
  | { type: NotificationActionId.RestartApp; payload?: undefined }
  /** Writes to the unencrypted general store. */
  | { type: NotificationActionId.SaveToStorage; payload: { key: string; value: string | number | boolean } }
  | { type: NotificationActionId.CustomCallback; payload: { callback: () => unknown } };

export interface ToastFields {
  type: ToastType;
  message?: string;
  /** If not set, the toast stays until it is hidden. */
  isAutoDismissible?: boolean;
  /** In milliseconds. */
  autoDismissTimeout?: number;
  /** The user cannot close the toast. */
  isPersistent?: boolean;
  /** Keeps the toast after a sign-out. All others are removed, as they may contain personal data. */
  outlivesSignOut?: boolean;
  /** Shows a spinner instead of the icon. */
  showActivityIndicator?: boolean;
  icon?: IconGlyph;
  iconColor?: string;
  /** The colour of the message and the action. */
  textColorVariant?: TextColor;
  dismissText?: string;
  dismissTextColorVariant?: TextColor;
  actionText?: string;
  toastAction?: ToastAction;
  /** Replaces the whole content. */
  render?: () => ReactElement | null;
  testID?: string;
}

export type Toast = ToastFields & { id: string };

export type ToastDispatchAction =
  /** Set an id to change the toast later. It replaces a visible toast with the same id. */
  | ({ actionType: 'push'; id?: string } & ToastFields)
  | ({ actionType: 'distinct-id-push' } & Toast)
  /** Does nothing if a toast with the same message is visible. */
  | ({ actionType: 'distinct-message-push'; id?: string } & ToastFields)
  | ({ actionType: 'patch-by-id'; id: string } & Partial<ToastFields>)
  | { actionType: 'hide-by-id'; id: string }
  | { actionType: 'hide-by-type'; type: ToastType }
  | { actionType: 'hide-by-message'; message: string }
  | { actionType: 'hide-all' }
  /** The user has signed out. */
  | { actionType: 'hide-personal' };
