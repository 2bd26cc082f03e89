import { useCallback } from 'react';

import { ToastType } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

/** Shows a message as a success toast that goes by itself. Keeps its identity. */
export function useSuccessToast() {
  const dispatch = useToastsDispatch();
  return useCallback(
    (message: string) =>
      dispatch({ actionType: 'push', type: ToastType.Success, isAutoDismissible: true, message }),
    [dispatch],
  );
}
