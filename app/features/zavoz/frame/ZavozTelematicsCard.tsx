/*
 * Shows an icon above a centred title on a themed card.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';

import { useZavozCardStyle } from './zavozSharedStyles';

interface ZavozTelematicsCardProps {
  icon: IconGlyph;
  title: string;
  /**
   * By default the card grows, so cards side by side in a row share its width; set this to keep
   * the card at the size of its content.
   */
  doNotFlex?: boolean;
  /**
   * Applied last, so it overrides the card's own padding, gap and flex.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function ZavozTelematicsCard({
  icon,
  title,
  doNotFlex,
  contentContainerStyle,
}: ZavozTelematicsCardProps) {
  const cardStyle = useZavozCardStyle();
  return (
    <View
      style={[
        cardStyle,
        sharedLayoutStyles.center,
        styles.card,
        !doNotFlex && sharedLayoutStyles.flex,
        contentContainerStyle,
      ]}
    >
      <Typography icon={icon} size={32} />
      <Typography textAlign="center">{title}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 8, padding: 8 } });
