import { useCallback } from 'react';

import { ToastType } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

/** Shows a message as an error toast that goes by itself, once however often it is told. Keeps its identity. */
export function useErrorToast() {
  const dispatch = useToastsDispatch();
  return useCallback(
    (message: string) =>
      dispatch({
        actionType: 'distinct-message-push',
        type: ToastType.Error,
        isAutoDismissible: true,
        message,
      }),
    [dispatch],
  );
}
