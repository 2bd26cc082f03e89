import type { RefObject } from 'react';
import type { View } from 'react-native';

import { useFocusTrap } from './useFocusTrap';
import { useOverlayDoor } from './useOverlayDoor';

/**
 * Makes a layer modal: keyboard and screen reader stay inside it, and Escape and the lock close it.
 * `isAboveLock` exempts the lock's own dialogs from the door.
 */
export function useModalFocus(
  layer: RefObject<View | null>,
  isOpen: boolean,
  onClose: () => void,
  isAboveLock = false,
): void {
  const isAdmitted = useOverlayDoor(isOpen && !isAboveLock, onClose);
  useFocusTrap(layer, isAboveLock ? isOpen : isAdmitted, onClose);
}
