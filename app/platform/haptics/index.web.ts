import type { HapticStrength, PlayHaptic } from './types';

const milliseconds: Record<HapticStrength, number> = { light: 10, medium: 20, heavy: 40 };

export const playHaptic: PlayHaptic = (strength) => {
  // Before the first tap the browser blocks vibration and logs a warning.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(milliseconds[strength]);
};
