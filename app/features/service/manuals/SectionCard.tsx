/*
 * Draws a pressable card with a title and an arrow. `disabled` both blocks the press and switches
 * the background and the colour of text and icon, so the look can't drift from the behaviour.
 */
import { StyleSheet } from 'react-native';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface SectionCardProps {
  title: string;
  disabled?: boolean;
  onPress: () => void;
}

export function SectionCard({ title, disabled = false, onPress }: SectionCardProps) {
  const { altBackground, secondary300BG } = useThemedStyles();
  // Shared by the title and the arrow, so that both dim together.
  const colorVariant = disabled ? 'SecondaryText' : 'PrimaryText';
  return (
    <StyledTouchableOpacity
      disabled={disabled}
      style={[sharedLayoutStyles.rowCenter, styles.card, disabled ? secondary300BG : altBackground]}
      onPress={onPress}
    >
      <Typography size={14} colorVariant={colorVariant} style={sharedLayoutStyles.flex}>
        {title}
      </Typography>
      <Typography icon={IconEnum.ArrowRight} size={20} colorVariant={colorVariant} />
    </StyledTouchableOpacity>
  );
}

/**
 * A minimum height and not a fixed one, so a long title can wrap and make the card taller.
 */
const styles = StyleSheet.create({
  card: { minHeight: 60, gap: 8, paddingVertical: 8, paddingHorizontal: 16, borderRadius: 20 },
});
