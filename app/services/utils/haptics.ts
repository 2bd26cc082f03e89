import { playHaptic } from '@/platform/haptics';

/** A light tick, then the callback. */
export function triggerWithDefaultHapticFeedback<T = void>(callback?: () => T): T | undefined {
  playHaptic('light');
  return callback?.();
}
