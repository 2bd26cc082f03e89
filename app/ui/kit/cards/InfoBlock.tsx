/*
 * Shows a text in a rounded box with an optional icon before it, and takes its colours by name
 * from the current theme.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import type { TextColorName, ThemedViewStyleName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface InfoBlockProps {
  text: string;
  /** Null shows no icon. */
  icon?: IconGlyph | null;
  /**
   * Separate from the text colour: changing only `contentColorVariant` leaves the icon in
   * `primary400`.
   */
  iconColorVariant?: TextColorName;
  contentColorVariant?: TextColorName;
  /**
   * Must name a themed view style, not a colour, because it is used as a key of the themed styles.
   */
  backgroundVariant?: ThemedViewStyleName;
  /**
   * Applied last, so it can override the background as well as the gap, radius and padding.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export function InfoBlock({
  text,
  icon = IconEnum.Check,
  iconColorVariant = 'primary400',
  contentColorVariant = 'primary400',
  backgroundVariant = 'surface',
  containerStyle,
}: InfoBlockProps) {
  const themedStyles = useThemedStyles();
  return (
    <View style={[sharedLayoutStyles.rowCenter, styles.box, themedStyles[backgroundVariant], containerStyle]}>
      {!!icon && <Typography icon={icon} size={24} colorVariant={iconColorVariant} />}
      <Typography size={12} colorVariant={contentColorVariant} style={sharedLayoutStyles.flex}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: 10, borderRadius: 20, padding: 12 } });
