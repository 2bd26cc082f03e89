import { useCallback } from 'react';

import { ToastType } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

/** Returns a stable function that shows a success toast, which closes automatically. */
export function useSuccessToast() {
  const dispatch = useToastsDispatch();
  return useCallback(
    (message: string) =>
      dispatch({ actionType: 'push', type: ToastType.Success, isAutoDismissible: true, message }),
    [dispatch],
  );
}
