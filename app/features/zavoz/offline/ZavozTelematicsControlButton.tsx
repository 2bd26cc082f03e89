/*
 * Draws a round icon button with a caption below it and, on request, a gauge around the circle.
 * The props choose the two colours and the caption, while a shared value that the press handlers
 * set drives the fading of the circle. The bounds of the gauge are not read here: they stay in the
 * rest object `scale` and go straight to the progress component, together with `value`.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { playHaptic } from '@/platform/haptics';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { PressableArea } from '@/ui/kit/basics/PressableArea';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { ProgressBounds } from '../gauge/getProgressBarColor';
import { ZavozTelematicsIndicatorProgress } from '../gauge/ZavozTelematicsIndicatorProgress';

/** Space above the circle, for the gauge. */
const TOP_GAP = 8;
/**
 * With the default size of 44 the gauge measures 44 + 2 * 7 = 58 and starts at 8 - 7 = 1, so its
 * centre (1 + 29) matches that of the circle (8 + 22).
 */
const GAUGE_GAP = 7;

interface ZavozTelematicsControlButtonProps extends ProgressBounds {
  icon?: IconGlyph;
  /** Defaults to the value. */
  title?: string;
  /**
   * Without a handler the button is disabled, whatever `isDisabled` says.
   */
  onPress?: () => void;
  isDisabled?: boolean;
  /** Shows a spinner. Does not disable the button. */
  isInProgress?: boolean;
  isActive?: boolean;
  /** Shows the value as a gauge around the circle. */
  showProgress?: boolean;
  /**
   * Zero is a valid value: it gives the caption "0" and still draws the gauge. Only undefined
   * hides the gauge.
   */
  value?: number;
  minValue?: number;
  maxValue?: number;
  /** Diameter of the circle. */
  size?: number;
  iconSize?: TextSize;
  containerStyle?: StyleProp<ViewStyle>;
}

export const ZavozTelematicsControlButton = memo(function ZavozTelematicsControlButton({
  icon = IconEnum.Roof,
  title,
  onPress,
  isDisabled,
  isInProgress,
  isActive,
  showProgress,
  value,
  size = 44,
  iconSize = 24,
  containerStyle,
  ...scale
}: ZavozTelematicsControlButtonProps) {
  const { primary400, secondary200 } = useAppTheme();
  // A shared value rather than state, so that a press animates the circle without rendering the
  // component again.
  const isPressed = useSharedValue(false);
  // The active state swaps the two colours, which keeps the icon in contrast with its circle.
  const [faceColor, iconColor] = isActive ? [primary400, secondary200] : [secondary200, primary400];
  const caption = title ?? value?.toString();

  // The circle fades to its new colour when `isActive` changes, whereas the icon switches at once.
  const faceStyle = useAnimatedStyle(() => ({
    backgroundColor: withTiming(faceColor),
    opacity: withTiming(isPressed.get() ? 0.7 : 1, { duration: 200 }),
  }));

  return (
    <PressableArea
      accessibilityLabel={caption}
      aria-busy={isInProgress}
      disabled={isDisabled || !onPress}
      style={[styles.button, containerStyle]}
      onPressIn={() => isPressed.set(true)}
      onPressOut={() => isPressed.set(false)}
      onPress={() => {
        // The handler runs first, so one that throws gives no haptic feedback.
        onPress?.();
        playHaptic('light');
      }}
    >
      {showProgress && value !== undefined && (
        <ZavozTelematicsIndicatorProgress
          {...scale}
          progress={value}
          size={size + 2 * GAUGE_GAP}
          style={{ top: TOP_GAP - GAUGE_GAP }}
        />
      )}
      <Animated.View
        style={[sharedLayoutStyles.center, { width: size, height: size, borderRadius: size / 2 }, faceStyle]}
      >
        {isInProgress ? (
          <ActivityIndicator size={iconSize} color={iconColor} />
        ) : (
          <Typography icon={icon} size={iconSize} color={iconColor} />
        )}
      </Animated.View>
      <Typography size={14} textAlign="center">
        {caption}
      </Typography>
    </PressableArea>
  );
});

const styles = StyleSheet.create({
  button: { flexGrow: 1, flexBasis: '15%', alignItems: 'center', gap: 8, paddingTop: TOP_GAP },
});
