/*
 * Renders a pressable card with text on the left and a ringed icon on the right. The background
 * follows the pressed state, and the caller's `style` comes last, so it can override the card's
 * own styles. Disabling acts on the pressable itself and dims the card, whereas loading only takes
 * the tap handler away.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressableArea } from '@/ui/kit/basics/PressableArea';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface ActionCardProps {
  children?: string;
  /**
   * Leaving it out gives the plus icon, while null or an empty string removes the ring as well.
   */
  icon?: IconGlyph | '' | null;
  style?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  /** Ignores taps, but does not look disabled. */
  isLoading?: boolean;
  /**
   * Called without the press event.
   */
  onClick?: () => void;
}

export function ActionCard({
  children,
  icon = IconEnum.Plus16,
  style,
  isDisabled = false,
  isLoading = false,
  onClick,
}: ActionCardProps) {
  const { altBackground, secondary300BG, secondary700BC } = useThemedStyles();
  return (
    <PressableArea
      aria-busy={isLoading}
      disabled={isDisabled}
      style={({ pressed: isPressed }) => [
        sharedLayoutStyles.rowCenterBetween,
        styles.card,
        isPressed ? secondary300BG : altBackground,
        isDisabled && uiKitSharedStyles.opacity50,
        style,
      ]}
      onPress={isLoading ? undefined : () => onClick?.()}
    >
      <Typography style={sharedLayoutStyles.flexShrink}>{children}</Typography>
      {!!icon && (
        <View style={[sharedLayoutStyles.center, styles.ring, secondary700BC]}>
          <Typography icon={icon} />
        </View>
      )}
    </PressableArea>
  );
}

/**
 * The ring's 32 points and the padding of 16 above and below add up to the minimum height of 64,
 * so only longer text makes the card taller.
 */
const styles = StyleSheet.create({
  card: { gap: 16, minHeight: 64, paddingVertical: 16, paddingHorizontal: 20, borderRadius: 20 },
  ring: { width: 32, height: 32, borderWidth: 1, borderRadius: 16 },
});
