import { createContext, useContext } from 'react';

import type { ShowActionModal } from './actionModalTypes';

export interface ActionCallback {
  /** Opens the app's single dialog and resolves when it is closed. The function is stable. */
  showActionModal: ShowActionModal;
}

export const ActionCallbackContext = createContext<ActionCallback>({
  showActionModal: () => Promise.resolve({ ok: false }),
});

export const useActionCallback = () => useContext(ActionCallbackContext);

export const IsDialogOpenContext = createContext(false);

/** For content below the app's dialog: hides it from screen readers while the dialog is open. */
export const useUnderDialogProps = () => ({
  importantForAccessibility: useContext(IsDialogOpenContext) ? ('no-hide-descendants' as const) : undefined,
});
