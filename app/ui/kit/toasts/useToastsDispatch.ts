import { createContext, useContext } from 'react';

import type { ToastDispatchAction } from './toastTypes';

export type ToastsDispatch = (action: ToastDispatchAction) => void;

export const ToastsDispatchContext = createContext<ToastsDispatch>(() => undefined);

/** Raises, changes and removes toasts. The function keeps its identity. */
export const useToastsDispatch = () => useContext(ToastsDispatchContext);

export { useToastsDispatch as useAppToastsDispatch };
