import { type PropsWithChildren, useEffect, useMemo, useReducer, useState } from 'react';

import { userLeftListeners } from '@/services/auth/sessionListeners';
import { wait } from '@/services/utils/wait';

import { changeToasts } from './changeToasts';
import { ToastsContext } from './shownToasts';
import { ToastAllowanceContext } from './useToastAllowance';
import { ToastsDispatchContext } from './useToastsDispatch';

/** Holds the toasts; `ToastContainer` draws them. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toasts, dispatch] = useReducer(changeToasts, []);
  const [areToastsAllowed, setAreToastsAllowed] = useState(true);
  const allowance = useMemo(() => ({ areToastsAllowed, setAreToastsAllowed }), [areToastsAllowed]);

  useEffect(
    () =>
      userLeftListeners.add(async () => {
        // The requests that are cancelled with the session report their failures first.
        await wait(0);
        dispatch({ actionType: 'hide-personal' });
      }),
    [],
  );

  return (
    <ToastsDispatchContext value={dispatch}>
      <ToastAllowanceContext value={allowance}>
        <ToastsContext value={toasts}>{children}</ToastsContext>
      </ToastAllowanceContext>
    </ToastsDispatchContext>
  );
}
