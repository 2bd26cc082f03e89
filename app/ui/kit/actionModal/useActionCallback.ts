import { createContext, useContext } from 'react';

import type { ShowActionModal } from './actionModalTypes';

export interface ActionCallback {
  /** Opens the app's one dialog; completes when it has gone. Keeps its identity. */
  showActionModal: ShowActionModal;
}

export const ActionCallbackContext = createContext<ActionCallback>({
  showActionModal: () => Promise.resolve({ ok: false }),
});

export const useActionCallback = () => useContext(ActionCallbackContext);

export const IsDialogOpenContext = createContext(false);

/** For whatever lies under the app's dialog: screen readers pass over it while the dialog is open. */
export const useUnderDialogProps = () => ({
  importantForAccessibility: useContext(IsDialogOpenContext) ? ('no-hide-descendants' as const) : undefined,
});
