import { createContext } from 'react';

import { useIsOverlayDoorShut } from '@/ui/kit/overlays/useOverlayDoor';

import type { Toast } from './toastTypes';
import { useToastAllowance } from './useToastAllowance';

/** All toasts, the oldest first. */
export const ToastsContext = createContext<readonly Toast[]>([]);

/** Whether toasts may be seen at all: not during the start, and not over the lock. */
export function useAreToastsShown(): boolean {
  const { areToastsAllowed } = useToastAllowance();
  const isLocked = useIsOverlayDoorShut();
  return areToastsAllowed && !isLocked;
}
