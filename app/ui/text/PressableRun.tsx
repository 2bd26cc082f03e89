/*
 * Draws a piece of text that calls the same handler for a tap and, through `pressByEnter`, for the
 * Enter key in a browser.
 */
import type { PropsWithChildren } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { pressByEnter } from './pressByEnter';

type PressableRunProps = PropsWithChildren<{
  onPress: () => void;
  colorVariant?: TextColorName;
  style?: StyleProp<TextStyle>;
}>;

/** A tappable part of a paragraph. It inherits everything but the colour. */
export function PressableRun({ onPress, colorVariant = 'primary400', style, children }: PressableRunProps) {
  // The explicit nulls leave size, weight and alignment to the surrounding paragraph.
  return (
    <Typography
      accessibilityRole="link"
      colorVariant={colorVariant}
      size={null}
      fontWeight={null}
      textAlign={null}
      onPress={onPress}
      style={style}
      {...pressByEnter(onPress)}
    >
      {children}
    </Typography>
  );
}
