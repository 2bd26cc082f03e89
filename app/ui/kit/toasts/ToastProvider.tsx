import { type PropsWithChildren, useEffect, useReducer } from 'react';

import { userLeftListeners } from '@/services/auth/sessionListeners';
import { wait } from '@/services/utils/wait';

import { changeToasts } from './changeToasts';
import { ToastsContext } from './shownToasts';
import { ToastsDispatchContext } from './useToastsDispatch';

/** Contains the toasts; `ToastContainer` renders them. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toasts, dispatch] = useReducer(changeToasts, []);

  useEffect(
    () =>
      userLeftListeners.add(async () => {
        // Requests that were cancelled by the sign-out first show their errors, which are removed too.
        await wait(0);
        dispatch({ actionType: 'hide-personal' });
      }),
    [],
  );

  return (
    <ToastsDispatchContext value={dispatch}>
      <ToastsContext value={toasts}>{children}</ToastsContext>
    </ToastsDispatchContext>
  );
}
