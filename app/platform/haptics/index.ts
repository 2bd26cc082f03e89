/*
 * Maps each strength to a native impact style and plays it.
 */
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

import type { HapticStrength, PlayHaptic } from './types';

const styles: Record<HapticStrength, ImpactFeedbackStyle> = {
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
};

export const playHaptic: PlayHaptic = (strength) => {
  // Nobody awaits the vibration, so its failure is swallowed here.
  impactAsync(styles[strength]).catch(() => {});
};
