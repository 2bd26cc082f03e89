import { createContext, useContext } from 'react';

export interface ToastAllowance {
  isToastsAllowed: boolean;
  /** Keeps its identity. */
  setIsToastsAllowed: (isAllowed: boolean) => void;
}

export const ToastAllowanceContext = createContext<ToastAllowance>({
  isToastsAllowed: false,
  setIsToastsAllowed: () => undefined,
});

/** While toasts are not allowed none is shown; they wait and come up afterwards. */
export const useToastAllowance = () => useContext(ToastAllowanceContext);
