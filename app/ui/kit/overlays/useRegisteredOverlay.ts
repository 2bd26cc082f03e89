import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { registerOverlay, isWindowOpen, watchOverlays } from '@/platform/overlayRegistry';
import { useIsBlocked } from '@/platform/uiBlockers';

export const useIsWindowOpen = (): boolean => useSyncExternalStore(watchOverlays, isWindowOpen);

/**
 * Lets the lock close an overlay. Returns whether the overlay may be rendered: one that is opened while the app is
 * locked waits for the unlock.
 */
export function useRegisteredOverlay(isOpen: boolean, onClose: () => void, isWindow = false): boolean {
  const isLocked = useIsBlocked('lock');
  const close = useEffectEvent(onClose);
  useEffect(
    () => (isOpen ? registerOverlay({ isWindow, dismiss: () => close() }) : undefined),
    [isOpen, isWindow],
  );
  return isOpen && !isLocked;
}
