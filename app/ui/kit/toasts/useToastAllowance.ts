import { createContext, useContext } from 'react';

export interface ToastAllowance {
  areToastsAllowed: boolean;
  /** Stable between renders. */
  setAreToastsAllowed: (isAllowed: boolean) => void;
}

export const ToastAllowanceContext = createContext<ToastAllowance>({
  areToastsAllowed: false,
  setAreToastsAllowed: () => undefined,
});

/** While toasts are not allowed, they wait and are shown afterwards. */
export const useToastAllowance = () => useContext(ToastAllowanceContext);
