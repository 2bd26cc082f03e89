import { createContext } from 'react';
import { useDebounce } from 'use-debounce';

import { useIsBlocked } from '@/platform/uiBlockers';

import type { Toast } from './toastTypes';
import { useToastAllowance } from './useToastAllowance';

/** After the welcome screen. */
const TIME_WITHOUT_TOASTS = 3000;

/** All toasts, the oldest first. */
export const ToastsContext = createContext<readonly Toast[]>([]);

/** Whether toasts may be seen at all: not during the start, nor over the lock and right after it. */
export function useAreToastsShown(): boolean {
  const isStarting = useIsBlocked('start');
  const isLocked = useIsBlocked('lock');
  const [wasLocked] = useDebounce(isLocked, TIME_WITHOUT_TOASTS);
  return useToastAllowance().areToastsAllowed && !isStarting && !isLocked && !wasLocked;
}
