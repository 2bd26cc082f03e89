/*
 * Shows a touchable card with a text followed by an icon, or by an element that the caller
 * supplies in place of the icon. `isDark` picks the background and the content colour together, so
 * the two stay matched. The remaining props go to the touchable unchanged.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import {
  StyledTouchableOpacity,
  type StyledTouchableOpacityProps,
} from '@/ui/kit/basics/StyledTouchableOpacity';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { type IconGlyph, IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface CardEntryButtonProps extends Omit<StyledTouchableOpacityProps, 'children'> {
  isDark?: boolean;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  icon?: IconGlyph;
  iconSize?: TextSize;
  iconStyle?: StyleProp<TextStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  /** Replaces the icon and its box. */
  iconComponent?: ReactElement;
}

/**
 * `icon`, `iconSize`, `iconStyle` and `iconContainerStyle` have no effect when `iconComponent` is
 * given. That element also does not receive the colour chosen by `isDark`, so it must bring its
 * own.
 */
export function CardEntryButton({
  isDark = false,
  text,
  textStyle,
  icon = IconEnum.ArrowRight,
  iconSize = 24,
  iconStyle,
  iconContainerStyle,
  iconComponent,
  style,
  ...touchableProps
}: CardEntryButtonProps) {
  const { secondary600BG, primary400BG } = useThemedStyles();
  const colorVariant = isDark ? TextColorEnum.Alternative : 'white';
  // The caller's `style` comes last in the array, so it can replace the padding, the corner radius
  // or even the themed background.
  return (
    <StyledTouchableOpacity
      {...touchableProps}
      style={[
        sharedLayoutStyles.rowCenterBetween,
        styles.card,
        isDark ? secondary600BG : primary400BG,
        style,
      ]}
    >
      <Typography colorVariant={colorVariant} style={textStyle}>
        {text}
      </Typography>
      {iconComponent ?? (
        <View style={iconContainerStyle}>
          <Typography icon={icon} size={iconSize} colorVariant={colorVariant} style={iconStyle} />
        </View>
      )}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({ card: { gap: 5, padding: 20, borderRadius: 20, overflow: 'hidden' } });
