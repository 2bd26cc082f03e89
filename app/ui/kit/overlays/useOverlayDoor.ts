import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { enterOverlayDoor, isOverlayDoorShut, watchOverlayDoor } from '@/platform/overlayDoor';

export const useIsOverlayDoorShut = (): boolean => useSyncExternalStore(watchOverlayDoor, isOverlayDoorShut);

/** Lets the lock close an overlay. Tells whether it may be drawn: one opened behind the lock waits for the unlock. */
export function useOverlayDoor(isOpen: boolean, onClose: () => void): boolean {
  const isShut = useIsOverlayDoorShut();
  const close = useEffectEvent(onClose);
  useEffect(() => (isOpen ? enterOverlayDoor({ dismiss: () => close() }) : undefined), [isOpen]);
  return isOpen && !isShut;
}
