import { useEffect } from 'react';

import { useIsWindowOpen } from '@/ui/kit/overlays/useRegisteredOverlay';

import { DEFAULT_TIMEOUT_MS, isBanner } from './changeToasts';
import { useAreToastsShown } from './shownToasts';
import type { Toast } from './toastTypes';
import { useToastsDispatch } from './useToastsDispatch';

/**
 * Hides a toast when its time has ended. The timer of a banner always runs, so that an old alarm is not shown as a
 * new one. That of a short toast runs only while the toast is visible.
 */
export function ToastTimer({ toast }: { toast: Toast }) {
  const dispatch = useToastsDispatch();
  const areShown = useAreToastsShown();
  const isCovered = useIsWindowOpen();
  const isRunning = isBanner(toast) || (areShown && !isCovered);

  // A replaced or patched toast is a new object, so its timer restarts.
  useEffect(() => {
    const { id, isAutoDismissible, autoDismissTimeout = DEFAULT_TIMEOUT_MS } = toast;
    if (!isAutoDismissible || !isRunning) return undefined;
    const timer = setTimeout(() => dispatch({ actionType: 'hide-by-id', id }), autoDismissTimeout);
    return () => clearTimeout(timer);
  }, [dispatch, isRunning, toast]);

  return null;
}
