import type { ComponentProps } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import type { IconGlyph } from '@/ui/theme/icons';
import { textSharedStyles } from '@/ui/theme/sharedStyles';
import { TextColorEnum } from '@/ui/theme/textColors';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { WholeWordsText } from './WholeWordsText';

type SharedStyleName = keyof typeof textSharedStyles;

export type TextAlign = Extract<SharedStyleName, 'left' | 'center' | 'right'>;
export type TextWeight = Extract<SharedStyleName, 300 | 400 | 500 | 600 | 700>;
export type TextLineHeight = Extract<SharedStyleName, 'lh20' | 'lh44'>;
export type TextSize = Exclude<Extract<SharedStyleName, number>, TextWeight>;

/** A missing prop uses its default; null sets no style, which leaves that of the platform. */
export interface TypographyProps extends Omit<ComponentProps<typeof Text>, 'style'> {
  /** 500 looks like 400, because there is no font file for the medium weight. */
  fontWeight?: TextWeight | null;
  colorVariant?: TextColorName | null;
  textAlign?: TextAlign | null;
  size?: TextSize | null;
  lineHeight?: TextLineHeight | null;
  /** Overrides `colorVariant`. */
  color?: string | null;
  /** Rendered instead of the children, with the size and colour of the text. */
  icon?: IconGlyph | null;
  /** Set it when `style` or other props are animated. */
  isReanimated?: boolean;
  /** For titles in narrow boxes: a word that does not fit gets a smaller font size instead of being broken. */
  keepsWords?: boolean;
  style?: StyleProp<AnimatedStyle<TextStyle>> | StyleProp<TextStyle>;
}

export function Typography({
  fontWeight = 400,
  colorVariant = TextColorEnum.Primary,
  textAlign = 'left',
  size = 16,
  lineHeight,
  color,
  icon,
  isReanimated = false,
  keepsWords = false,
  style,
  children,
  ...textProps
}: TypographyProps) {
  const themedStyles = useThemedStyles();
  const textStyle = [
    colorVariant && themedStyles[colorVariant],
    textAlign && textSharedStyles[textAlign],
    icon ? textSharedStyles.icon : fontWeight && textSharedStyles[fontWeight],
    size && textSharedStyles[size],
    lineHeight && textSharedStyles[lineHeight],
    color ? { color } : null,
    style,
  ] as StyleProp<TextStyle>;

  // Hidden from screen readers, which would read an icon as a meaningless character.
  const isDecoration =
    icon && !textProps.onPress && !textProps.accessibilityLabel && !textProps['aria-label'];
  const PlainText = keepsWords ? WholeWordsText : Text;
  const TextComponent = isReanimated ? Animated.Text : PlainText;

  return (
    <TextComponent
      aria-hidden={isDecoration ? true : undefined}
      // Icons are in boxes of a fixed size, so they ignore the phone's text size.
      allowFontScaling={!icon}
      {...textProps}
      style={textStyle}
    >
      {icon || children}
    </TextComponent>
  );
}
