import { createContext } from 'react';
import { useDebounce } from 'use-debounce';

import { useIsBlocked } from '@/platform/uiBlockers';

import type { Toast } from './toastTypes';

/** After the unlock, for the welcome screen. */
const PAUSE_AFTER_UNLOCK_MS = 3000;

/** All toasts, the oldest first. */
export const ToastsContext = createContext<readonly Toast[]>([]);

/** Whether toasts may be shown: not during the start-up, not while locked, and not right after the unlock. */
export function useAreToastsShown(): boolean {
  const isStarting = useIsBlocked('start');
  const isLocked = useIsBlocked('lock');
  const [wasLocked] = useDebounce(isLocked, PAUSE_AFTER_UNLOCK_MS);
  return !isStarting && !isLocked && !wasLocked;
}
