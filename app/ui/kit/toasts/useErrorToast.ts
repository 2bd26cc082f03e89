import { useCallback } from 'react';

import { ToastType } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

/**
 * Returns a stable function that shows an error toast, which closes automatically. The same message is not shown
 * twice at a time.
 */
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
