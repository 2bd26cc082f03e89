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
  /** Does nothing but close the toast. */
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
  /** Writes into the plain general store. */
  | { type: NotificationActionId.SaveToStorage; payload: { key: string; value: string | number | boolean } }
  | { type: NotificationActionId.CustomCallback; payload: { callback: () => unknown } };

export interface ToastFields {
  type: ToastType;
  message?: string;
  /** Without it the toast stays until it is hidden. */
  isAutoDismissible?: boolean;
  /** Milliseconds. */
  autoDismissTimeout?: number;
  /** The user cannot close it. */
  isPersistent?: boolean;
  /** All others go with the user, whom they may tell of. */
  outlivesSignOut?: boolean;
  /** A spinner in place of the glyph. */
  showActivityIndicator?: boolean;
  icon?: IconGlyph;
  /** Colour of the glyph or the spinner. */
  iconColor?: string;
  /** Colour of message and action. */
  textColorVariant?: TextColor;
  dismissText?: string;
  dismissTextColorVariant?: TextColor;
  actionText?: string;
  toastAction?: ToastAction;
  /** Takes the place of the whole content. */
  render?: () => ReactElement | null;
  testID?: string;
}

export type Toast = ToastFields & { id: string };

export type ToastDispatchAction =
  /** An id of the caller's own is for later changes; a shown toast of that id gives way. */
  | ({ actionType: 'push'; id?: string } & ToastFields)
  | ({ actionType: 'distinct-id-push' } & Toast)
  /** Adds nothing while a toast with the same message is there. */
  | ({ actionType: 'distinct-message-push'; id?: string } & ToastFields)
  | ({ actionType: 'patch-by-id'; id: string } & Partial<ToastFields>)
  | { actionType: 'hide-by-id'; id: string }
  | { actionType: 'hide-by-type'; type: ToastType }
  | { actionType: 'hide-by-message'; message: string }
  | { actionType: 'hide-all' }
  /** The user has left. */
  | { actionType: 'hide-personal' };
