import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { enterOverlayDoor, isWindowOpen, watchOverlayDoor } from '@/platform/overlayDoor';
import { useIsBlocked } from '@/platform/uiBlockers';

export const useIsWindowOpen = (): boolean => useSyncExternalStore(watchOverlayDoor, isWindowOpen);

/**
 * Lets the lock close an overlay. Returns whether the overlay may be rendered: one that is opened while the app is
 * locked waits for the unlock.
 */
export function useOverlayDoor(isOpen: boolean, onClose: () => void, isWindow = false): boolean {
  const isLocked = useIsBlocked('lock');
  const close = useEffectEvent(onClose);
  useEffect(
    () => (isOpen ? enterOverlayDoor({ isWindow, dismiss: () => close() }) : undefined),
    [isOpen, isWindow],
  );
  return isOpen && !isLocked;
}
