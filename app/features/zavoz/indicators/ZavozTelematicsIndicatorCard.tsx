/*
 * Draws one rounded indicator card with an optional icon, a value and a small label under it.
 * `mode` decides whether the icon stands above or below the text, and `isActive` switches the
 * background and the default colours together. Children are rendered first, so an absolutely
 * positioned background such as `FuelFill` lies beneath the icon and text.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import type { IconGlyph } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/**
 * `FuelFill` clips itself with the same radius, so its corners follow the card's.
 */
export const INDICATOR_RADIUS = 40;

export interface ZavozTelematicsIndicatorCardProps extends PropsWithChildren {
  icon?: IconGlyph;
  iconColorVariant?: TextColorName;
  textValue?: string | number;
  textValueSize?: TextSize;
  textColorVariant?: TextColorName;
  /** Shown below the value. */
  textLabel?: string;
  isActive?: boolean;
  /** Grows to fill its row or column. */
  isBigCard?: boolean;
  /**
   * Leaving it out has the same effect as 'firstText'.
   */
  mode?: 'firstIcon' | 'firstText';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ZavozTelematicsIndicatorCard({
  icon,
  iconColorVariant,
  textValue,
  textValueSize = 18,
  textColorVariant,
  textLabel,
  isActive = false,
  isBigCard = false,
  mode,
  style,
  testID,
  children,
}: ZavozTelematicsIndicatorCardProps) {
  const { commonBackground, secondary700BG } = useThemedStyles();
  // Only a default: explicit icon and text colours win, even on an active card.
  const color = isActive ? 'AlternativeText' : 'PrimaryText';
  const glyph = icon && <Typography icon={icon} size={32} colorVariant={iconColorVariant ?? color} />;

  // The value 0 is shown, while an empty or missing value removes the whole text. The label is
  // nested in that text after a line break, so it disappears with the value. `style` comes last
  // and can replace the background chosen by `isActive`.
  return (
    <View
      testID={testID}
      style={[styles.card, isBigCard && styles.big, isActive ? secondary700BG : commonBackground, style]}
    >
      {children}
      {mode === 'firstIcon' && glyph}
      {(!!textValue || textValue === 0) && (
        <Typography
          size={textValueSize}
          fontWeight={600}
          textAlign="center"
          colorVariant={textColorVariant ?? color}
        >
          {textValue}
          {!!textLabel && <Typography size={12} colorVariant="secondary500">{`\n${textLabel}`}</Typography>}
        </Typography>
      )}
      {mode !== 'firstIcon' && glyph}
    </View>
  );
}

/**
 * `minHeight` keeps a big card at 134 or more even when there is no free space to grow into.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderRadius: INDICATOR_RADIUS,
  },
  big: { flexGrow: 1, minHeight: 134 },
});
