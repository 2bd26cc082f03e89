import { useEffect } from 'react';

import { subscribeToNetwork } from '@/platform/network';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';

const TOAST_ID = 'internet-connection';

/** Shows a toast while the internet cannot be reached. */
export function useNetReachable(): void {
  const dispatch = useToastsDispatch();

  useEffect(
    () =>
      subscribeToNetwork(({ isInternetReachable }) => {
        if (isInternetReachable) {
          dispatch({ actionType: 'hide-by-id', id: TOAST_ID });
        } else if (isInternetReachable === false) {
          dispatch({
            actionType: 'distinct-id-push',
            id: TOAST_ID,
            type: ToastType.Error,
            message: localizedStrings.connection.slowConnection,
            isPersistent: true,
            outlivesSignOut: true,
          });
        }
      }),
    [dispatch],
  );
}
