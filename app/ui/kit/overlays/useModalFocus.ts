import type { RefObject } from 'react';
import type { View } from 'react-native';

import { useFocusTrap } from './useFocusTrap';
import { useRegisteredOverlay } from './useRegisteredOverlay';

/**
 * Makes a layer modal: keyboard focus and screen readers stay inside, and Escape and the lock close it. With
 * `isAboveLock` the lock does not close it, for the lock's own dialogs.
 */
export function useModalFocus(
  layer: RefObject<View | null>,
  isOpen: boolean,
  onClose: () => void,
  isAboveLock = false,
): void {
  const isAdmitted = useRegisteredOverlay(isOpen && !isAboveLock, onClose);
  useFocusTrap(layer, isAboveLock ? isOpen : isAdmitted, onClose);
}
