/*
 * Rates a value against its bounds and picks a theme colour; without a `boundType`, the bounds are
 * ignored.
 */
import type { ThemeColors } from '@/ui/theme/appTheme';

export interface ProgressBounds {
  boundType?: 'highIsGood' | 'lowIsGood' | 'averageIsGood';
  lowBound?: number;
  highBound?: number;
}

/** A bound of 0 never makes the bar red. */
export function getProgressBarColor(
  value: number,
  { boundType, lowBound, highBound }: ProgressBounds,
  theme: Pick<ThemeColors, 'red200' | 'warning' | 'primary400'>,
): string {
  'worklet';
  // With bounds 20 and 60, a value of 20 is red, 40 gets the warning colour and 60 is good.
  if (boundType === 'highIsGood') {
    if (lowBound && value <= lowBound) return theme.red200;
    if (highBound !== undefined && value < highBound) return theme.warning;
  }
  // Mirrors the case above: with 0 and 60, 0 is good, 1 is a warning and 60 is red.
  if (boundType === 'lowIsGood') {
    if (highBound && value >= highBound) return theme.red200;
    if (lowBound !== undefined && value > lowBound) return theme.warning;
  }
  // Both bounds still count as good, and there is no red.
  if (boundType === 'averageIsGood' && ((highBound && value > highBound) || (lowBound && value < lowBound))) {
    return theme.warning;
  }
  return theme.primary400;
}
