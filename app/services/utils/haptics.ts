/*
 * Plays a light haptic pulse and then runs an action.
 */
import { playHaptic } from '@/platform/haptics';
import { HAPTIC_BASE_OPTIONS } from '@/services/constants/haptics';

export function triggerWithDefaultHapticFeedback<T = void>(
  callback?: () => T,
  _options: typeof HAPTIC_BASE_OPTIONS = HAPTIC_BASE_OPTIONS,
): T | undefined {
  // Comes first, so the pulse is requested even if the callback throws.
  playHaptic('light');
  // Passes on the callback's result, or undefined without a callback; a promise is returned
  // without waiting for it.
  return callback?.();
}
