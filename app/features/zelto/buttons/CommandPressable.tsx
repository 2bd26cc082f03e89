import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { UXTapZone } from '@/services/constants/layout';
import { PressableArea } from '@/ui/kit/basics/PressableArea';
import { getSelectedProps } from '@/ui/kit/basics/selectedProps';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import {
  ButtonProgressIndicator,
  DEFAULT_PROGRESS_DURATION,
  DEFAULT_PROGRESS_INIT_DURATION,
} from '@/ui/kit/buttons/ButtonProgressIndicator';
import {
  type ButtonStyleKey,
  type ButtonStyleVariantEnum,
  getButtonStyleKey,
} from '@/ui/kit/buttons/buttonStyleVariants';
import { heldStyle, type HoldEvents, useHoldToConfirm } from '@/ui/kit/buttons/useHoldToConfirm';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { ThemeColors } from '@/ui/theme/appTheme';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

import type { TelematicsButtonProps } from './telematicsButtonTypes';

interface CommandPressableProps
  extends
    Omit<PressableProps, 'style' | 'children'>,
    Pick<TelematicsButtonProps, 'sizeVariant' | 'layoutStyle' | 'foreground' | 'style'>,
    HoldEvents {
  isActive: boolean;
  looksDisabled: boolean;
  isTouchable: boolean;
  styleVariant: ButtonStyleVariantEnum;
  rippleColor: string;
  onTap?: () => void;
  /** Called after a long hold. Without it, a tap is enough. */
  onConfirm?: () => void;
  children: ReactNode;
}

const sizes = {
  [ButtonIconSizeEnum.Large]: { width: 72, height: 72, borderRadius: 20 },
  [ButtonIconSizeEnum.Medium]: { width: 50, height: 50, borderRadius: 20 },
  [ButtonIconSizeEnum.Small]: { width: 50, height: 50, borderRadius: 25 },
};

const getColorMap = (theme: ThemeColors): Partial<Record<ButtonStyleKey, string>> => ({
  Primary: theme.primary400,
  'Primary-pressed': theme.primary500,
  'Primary-disabled': theme.primary300,
  WhiteBlack: theme.secondary100,
  'WhiteBlack-pressed': theme.secondary200,
  'WhiteBlack-disabled': theme.secondary300,
});

const AnimatedPressable = Animated.createAnimatedComponent(PressableArea);

export function CommandPressable({
  isActive,
  looksDisabled,
  isTouchable,
  styleVariant,
  sizeVariant = ButtonIconSizeEnum.Small,
  layoutStyle = sizes[sizeVariant],
  rippleColor,
  foreground = false,
  delayLongPress,
  onTap,
  onConfirm,
  onLongPress,
  onEnded,
  onCancelled,
  onActiveStateChange,
  style,
  children,
  ...pressableProps
}: CommandPressableProps) {
  const { secondary100 } = useAppTheme();
  const colors = useUIKitTheme('TelematicsButton-colorMap', getColorMap);
  const fillDuration = delayLongPress ?? DEFAULT_PROGRESS_DURATION;
  const { isPressed, handlers } = useHoldToConfirm({
    ...pressableProps,
    duration: fillDuration + DEFAULT_PROGRESS_INIT_DURATION,
    isEnabled: isTouchable,
    purpose: isActive,
    onConfirm: () => onConfirm?.(),
    onTap,
    onLongPress,
    onEnded,
    onCancelled,
    onActiveStateChange,
  });
  const plainHandlers: PressableProps = {
    delayLongPress,
    onLongPress,
    onPress: onTap,
    onPressIn: () => isPressed.set(true),
    onPressOut: () => isPressed.set(false),
  };

  const restColor = colors[getButtonStyleKey(styleVariant, { disabled: looksDisabled })] ?? secondary100;
  const pressedColor = colors[getButtonStyleKey(styleVariant, { pressed: true })] ?? secondary100;
  const pressing = useDerivedValue(() => withTiming(isPressed.get() ? 1 : 0, { duration: fillDuration }));
  const background = useAnimatedStyle(
    () => ({ backgroundColor: interpolateColor(pressing.get(), [0, 1], [restColor, pressedColor]) }),
    [restColor, pressedColor],
  );

  return (
    <AnimatedPressable
      hitSlop={sizeVariant === ButtonIconSizeEnum.Small ? UXTapZone : undefined}
      android_ripple={{ color: rippleColor, foreground }}
      {...getSelectedProps(isActive)}
      {...pressableProps}
      {...(onConfirm ? handlers : plainHandlers)}
      disabled={!isTouchable}
      style={[sharedLayoutStyles.center, heldStyle, layoutStyle, background, style]}
    >
      {onConfirm && (
        <ButtonProgressIndicator
          borderRadius={layoutStyle.borderRadius}
          elementBorderWidth={layoutStyle.borderWidth}
          isPressedSharedValue={isPressed}
          progressDuration={fillDuration}
        />
      )}
      {children}
    </AnimatedPressable>
  );
}
