import { createContext, useSyncExternalStore } from 'react';
import { useDebounce } from 'use-debounce';

import { isBlocked, watchBlockers } from '@/platform/uiBlockers';

import type { Toast } from './toastTypes';
import { useToastAllowance } from './useToastAllowance';

/** After the welcome screen. */
const TIME_WITHOUT_TOASTS = 3000;

/** All toasts, the oldest first. */
export const ToastsContext = createContext<readonly Toast[]>([]);

/** Whether toasts may be seen at all: not during the start, nor over the lock and right after it. */
export function useAreToastsShown(): boolean {
  const isStarting = useSyncExternalStore(watchBlockers, () => isBlocked('start'));
  const isLocked = useSyncExternalStore(watchBlockers, () => isBlocked('lock'));
  const [wasLocked] = useDebounce(isLocked, TIME_WITHOUT_TOASTS);
  return useToastAllowance().areToastsAllowed && !isStarting && !isLocked && !wasLocked;
}
