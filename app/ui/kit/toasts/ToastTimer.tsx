import { useEffect } from 'react';

import { useIsWindowOpen } from '@/ui/kit/overlays/useOverlayDoor';

import { DEFAULT_TIMEOUT_MS, isBanner } from './changeToasts';
import { useAreToastsShown } from './shownToasts';
import type { Toast } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

/**
 * Hides a toast when its time is up. That of a banner runs from the start, or an old alarm would come up as if it
 * were new; that of a short toast only while the user can see it.
 */
export function ToastTimer({ toast }: { toast: Toast }) {
  const dispatch = useToastsDispatch();
  const areShown = useAreToastsShown();
  const isCovered = useIsWindowOpen();
  const isRunning = isBanner(toast) || (areShown && !isCovered);

  // A replaced or patched toast is a new record, so its time starts again.
  useEffect(() => {
    const { id, isAutoDismissible, autoDismissTimeout = DEFAULT_TIMEOUT_MS } = toast;
    if (!isAutoDismissible || !isRunning) return undefined;
    const timer = setTimeout(() => dispatch({ actionType: 'hide-by-id', id }), autoDismissTimeout);
    return () => clearTimeout(timer);
  }, [dispatch, isRunning, toast]);

  return null;
}
