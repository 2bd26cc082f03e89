import type { Toast, ToastDispatchAction, ToastFields } from './toastTypes';

const MAX_FLOATING_TOASTS = 3;
export const DEFAULT_TIMEOUT_MS = 4000;
const MAX_FLOATING_MS = 10_000;

/**
 * Toasts without a timeout, or with a long one, are banners below the screens, where they cover nothing. Progress
 * toasts are never banners: a command may come from a dialog, which covers the banner, and its result replaces the
 * progress in the same place.
 */
export const isBanner = (toast: ToastFields): boolean =>
  !toast.showActivityIndicator &&
  (!toast.isAutoDismissible || (toast.autoDismissTimeout ?? DEFAULT_TIMEOUT_MS) > MAX_FLOATING_MS);

let lastId = 0;

function show(toasts: readonly Toast[], { id, ...fields }: ToastFields & { id?: string }): readonly Toast[] {
  lastId += 1;
  const toast = { ...fields, id: id ?? `toast-${lastId}` };
  if (!isBanner(toast) && toasts.some((shown) => shown.id === id))
    return toasts.map((shown) => (shown.id === id ? toast : shown));

  // Only the newest banner is shown, so one that replaces an older banner must be the last.
  const others = toasts.filter((shown) => shown.id !== id);
  const floating = [...others, toast].filter((shown) => !isBanner(shown));
  const oldest = floating.length > MAX_FLOATING_TOASTS ? floating[0] : undefined;
  return [...others.filter((shown) => shown !== oldest), toast];
}

/** Toasts that the action does not change keep their identity, and so their timers. */
export function changeToasts(toasts: readonly Toast[], action: ToastDispatchAction): readonly Toast[] {
  switch (action.actionType) {
    case 'push':
    case 'distinct-id-push': {
      const { actionType: _, ...toast } = action;
      return show(toasts, toast);
    }
    case 'distinct-message-push': {
      const { actionType: _, ...toast } = action;
      return toasts.some(({ message }) => message === toast.message) ? toasts : show(toasts, toast);
    }
    case 'patch-by-id': {
      const { actionType: _, ...fields } = action;
      return toasts.map((toast) => (toast.id === fields.id ? { ...toast, ...fields } : toast));
    }
    case 'hide-by-id':
      return toasts.filter(({ id }) => id !== action.id);
    case 'hide-by-type':
      return toasts.filter(({ type }) => type !== action.type);
    case 'hide-by-message':
      return toasts.filter(({ message }) => message !== action.message);
    case 'hide-personal':
      return toasts.filter(({ outlivesSignOut }) => outlivesSignOut);
    case 'hide-all':
      return [];
  }
}
