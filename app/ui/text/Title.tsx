/*
 * Draws a heading whose level from 1 to 6 decides its font size, line height and default weight.
 * The caller's `style` comes last in the array, so it can override the sizes of the level.
 */
import { StyleSheet } from 'react-native';

import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

export interface TitleProps extends Omit<TypographyProps, 'size' | 'lineHeight'> {
  level: 1 | 2 | 3 | 4 | 5 | 6;
}

const defaultWeights = { 1: 700, 2: 500, 3: 500, 4: 500, 5: 500, 6: 400 } as const;

/**
 * The default weight applies only if `fontWeight` is undefined.
 */
export function Title({ level, fontWeight = defaultWeights[level], style, ...typographyProps }: TitleProps) {
  return (
    <Typography
      accessibilityRole="header"
      {...typographyProps}
      fontWeight={fontWeight}
      style={[styles[level], style]}
    />
  );
}

const styles = StyleSheet.create({
  1: { fontSize: 48, lineHeight: 48, letterSpacing: 0 },
  2: { fontSize: 32, lineHeight: 36, letterSpacing: 0 },
  3: { fontSize: 28, lineHeight: 32, letterSpacing: 0 },
  4: { fontSize: 24, lineHeight: 28, letterSpacing: 0 },
  5: { fontSize: 22, lineHeight: 27, letterSpacing: 0 },
  6: { fontSize: 20, lineHeight: 25, letterSpacing: 0 },
});
