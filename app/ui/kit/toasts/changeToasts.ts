import type { Toast, ToastDispatchAction, ToastFields } from './toastTypes';

/** The newest ones. All others wait behind them, and come up with their whole time once there is room. */
export const MOST_SHOWN = 3;

let lastId = 0;

const show = (toasts: readonly Toast[], { id, ...fields }: ToastFields & { id?: string }) => {
  if (id === undefined) {
    lastId += 1;
    return [...toasts, { ...fields, id: `toast-${lastId}` }];
  }
  const toast = { ...fields, id };
  // One that waits would tell its news too late.
  return toasts.slice(-MOST_SHOWN).some((shown) => shown.id === id)
    ? toasts.map((shown) => (shown.id === id ? toast : shown))
    : [...toasts.filter((waiting) => waiting.id !== id), toast];
};

/** Toasts that an action leaves alone keep their identity, and with it their timers. */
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
    case 'bring-forward': {
      const chosen = toasts.find(({ id }) => id === action.id);
      return chosen ? [...toasts.filter((toast) => toast !== chosen), { ...chosen }] : toasts;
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
