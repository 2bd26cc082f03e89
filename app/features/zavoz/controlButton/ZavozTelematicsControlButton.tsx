import { memo, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { playHaptic } from '@/platform/haptics';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { PressableArea } from '@/ui/kit/basics/PressableArea';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useZavozTelematicsCoverage } from './safePressCoverage';
import { ZavozTelematicsSafePressProgress } from './ZavozTelematicsSafePressProgress';
import type { ProgressBounds } from '../gauge/getProgressBarColor';
import { ZavozTelematicsIndicatorProgress } from '../gauge/ZavozTelematicsIndicatorProgress';

/** Above the face, for the gauge or the ring. */
const TOP_GAP = 8;
const HOLD_TOP_GAP = TOP_GAP - 4;
const GAUGE_GAP = 7;

interface ZavozTelematicsControlButtonProps extends ProgressBounds {
  icon?: IconGlyph;
  /** Without it the value is the caption. */
  title?: string;
  onPress?: () => void;
  isDisabled?: boolean;
  /** Shows a spinner, and still takes presses. */
  isInProgress?: boolean;
  isActive?: boolean;
  /** Acts only after a hold that has closed the ring. */
  enableSafePress?: boolean;
  /** Draws the value as a gauge over the face. */
  showProgress?: boolean;
  value?: number;
  minValue?: number;
  maxValue?: number;
  /** Diameter of the face. */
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
  enableSafePress,
  showProgress,
  value,
  size = 44,
  iconSize = 24,
  containerStyle,
  ...scale
}: ZavozTelematicsControlButtonProps) {
  const { primary400, secondary200 } = useAppTheme();
  const coverage = useZavozTelematicsCoverage();
  const face = useRef<View>(null);
  const isPressed = useSharedValue(0);
  const isAllowedToRun = useSharedValue(false);
  const [faceColor, iconColor] = isActive ? [primary400, secondary200] : [secondary200, primary400];
  const topGap = enableSafePress ? HOLD_TOP_GAP : TOP_GAP;
  const caption = title ?? value?.toString();

  const faceStyle = useAnimatedStyle(() => ({
    backgroundColor: withTiming(faceColor),
    opacity: withTiming(isPressed.get() ? 0.7 : 1, { duration: 200 }),
  }));

  const withdrawPermission = () => {
    isAllowedToRun.set(false);
    coverage.ready.set(0);
  };
  const handlePressIn = () => {
    withdrawPermission();
    isPressed.set(1);
    if (!enableSafePress) return;
    coverage.pressed.set(1);
    face.current?.measureInWindow((x, y, width, height) =>
      coverage.elementLayout.set({ x, y: y + coverage.scrollOffset.get(), dim: Math.max(width, height) }),
    );
  };
  const handlePressOut = () => {
    isPressed.set(0);
    if (enableSafePress) coverage.pressed.set(0);
  };
  const handlePress = () => {
    if (enableSafePress && !isAllowedToRun.get()) return;
    onPress?.();
    playHaptic('light');
    withdrawPermission();
  };

  return (
    <PressableArea
      accessibilityLabel={caption}
      aria-busy={isInProgress}
      disabled={isDisabled || !onPress}
      style={[styles.button, { paddingTop: topGap }, containerStyle]}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      onPress={handlePress}
    >
      {showProgress && value !== undefined && (
        <ZavozTelematicsIndicatorProgress
          {...scale}
          progress={value}
          size={size + 2 * GAUGE_GAP}
          style={{ top: topGap - GAUGE_GAP }}
        />
      )}
      {enableSafePress && (
        <ZavozTelematicsSafePressProgress
          isPressed={isPressed}
          size={size}
          isAllowedToRun={isAllowedToRun}
          topOffset={topGap}
        />
      )}
      <View ref={face} collapsable={false}>
        <Animated.View
          style={[
            sharedLayoutStyles.center,
            { width: size, height: size, borderRadius: size / 2 },
            faceStyle,
          ]}
        >
          {isInProgress ? (
            <ActivityIndicator size={iconSize} color={iconColor} />
          ) : (
            <Typography icon={icon} size={iconSize} color={iconColor} />
          )}
        </Animated.View>
      </View>
      <Typography size={14} textAlign="center">
        {caption}
      </Typography>
    </PressableArea>
  );
});

const styles = StyleSheet.create({ button: { flexGrow: 1, flexBasis: '15%', alignItems: 'center', gap: 8 } });
