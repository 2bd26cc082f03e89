import { createContext, useContext } from 'react';

import type { ToastDispatchAction } from './toastTypes';

export type ToastsDispatch = (action: ToastDispatchAction) => void;

export const ToastsDispatchContext = createContext<ToastsDispatch>(() => undefined);

/** Returns a stable function that adds, changes and removes toasts. */
export const useToastsDispatch = () => useContext(ToastsDispatchContext);

export { useToastsDispatch as useAppToastsDispatch };
