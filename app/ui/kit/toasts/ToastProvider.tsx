import { type PropsWithChildren, useEffect, useMemo, useReducer, useState } from 'react';

import { userLeftListeners } from '@/services/auth/sessionListeners';

import { changeToasts } from './changeToasts';
import { ToastsContext } from './shownToasts';
import { ToastAllowanceContext } from './useToastAllowance';
import { ToastsDispatchContext } from './useToastsDispatch';

/** Holds the toasts; `ToastContainer` draws them. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toasts, dispatch] = useReducer(changeToasts, []);
  const [areToastsAllowed, setAreToastsAllowed] = useState(true);
  const allowance = useMemo(() => ({ areToastsAllowed, setAreToastsAllowed }), [areToastsAllowed]);

  useEffect(() => userLeftListeners.add(() => dispatch({ actionType: 'hide-personal' })), []);

  return (
    <ToastsDispatchContext value={dispatch}>
      <ToastAllowanceContext value={allowance}>
        <ToastsContext value={toasts}>{children}</ToastsContext>
      </ToastAllowanceContext>
    </ToastsDispatchContext>
  );
}
