/*
 * Draws text with defaults for size, weight and colour. A name from the palette becomes a colour
 * variant, while any other string is passed on as a colour.
 */
import { Typography, type TextWeight, type TypographyProps } from '@/ui/kit/basics/Typography';

import { getColorVariantFromColor, type StyleColorName, styleColors } from './styleColors';

export interface ParagraphProps extends Omit<TypographyProps, 'color'> {
  weight?: TextWeight;
  /** A name of the old palette, which follows the theme, or any other colour. */
  color?: StyleColorName | (string & {});
}

/**
 * Looks at own keys only, so an inherited name such as "toString" is not taken for a colour.
 */
const isStyleColorName = (color: string): color is StyleColorName => Object.hasOwn(styleColors, color);

export function Paragraph({ size = 14, weight = 400, color = 'black', ...typographyProps }: ParagraphProps) {
  const colorProps = isStyleColorName(color) ? { colorVariant: getColorVariantFromColor(color) } : { color };
  return <Typography size={size} fontWeight={weight} {...colorProps} {...typographyProps} />;
}
