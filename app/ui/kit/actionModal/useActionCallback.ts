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
