import { createContext, useContext } from 'react';

export interface ToastAllowance {
  areToastsAllowed: boolean;
  /** Keeps its identity. */
  setAreToastsAllowed: (isAllowed: boolean) => void;
}

export const ToastAllowanceContext = createContext<ToastAllowance>({
  areToastsAllowed: false,
  setAreToastsAllowed: () => undefined,
});

/** While toasts are not allowed none is shown; they wait and come up afterwards. */
export const useToastAllowance = () => useContext(ToastAllowanceContext);
