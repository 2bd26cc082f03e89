import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { ThemeColors } from '@/ui/theme/appTheme';
import type { IconGlyph } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

import { buttonTileColors, resolveColor } from './buttonColors';
import { ButtonIconSizeEnum, iconButtonLayoutStyles, iconSizeMap } from './buttonLayoutStyles';
import { ButtonStyleVariantEnum } from './buttonStyleVariants';

export interface ButtonIconProps {
  icon: IconGlyph;
  sizeVariant?: ButtonIconSizeEnum;
  styleVariant?: ButtonStyleVariantEnum;
  isPressed?: boolean;
  isDisabled?: boolean;
  isLoading?: boolean;
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A coloured tile with an icon, for use inside a `Button`, whose pressed state it shows. */
export function ButtonIcon({
  icon,
  sizeVariant = ButtonIconSizeEnum.Large,
  styleVariant = ButtonStyleVariantEnum.Primary,
  isPressed = false,
  isDisabled = false,
  isLoading = false,
  color,
  containerStyle,
}: ButtonIconProps) {
  const { secondary100, secondary400 } = useAppTheme();
  const tileColors = useUIKitTheme('ButtonIcon', getTileColors)[styleVariant];

  const restColor = isDisabled ? secondary100 : tileColors.rest;
  const pressedColor = tileColors.pressed;
  const glyphColor = isDisabled ? secondary400 : color || tileColors.glyph;
  const glyphSize = iconSizeMap[sizeVariant];

  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(isPressed ? 1 : 0, { easing: Easing.linear }));
  }, [isPressed, progress]);
  const backgroundStyle = useAnimatedStyle(
    () => ({ backgroundColor: interpolateColor(progress.get(), [0, 1], [restColor, pressedColor]) }),
    [restColor, pressedColor],
  );

  return (
    <Animated.View
      style={[
        sharedLayoutStyles.center,
        styles.tile,
        iconButtonLayoutStyles[sizeVariant],
        // Once it has changed, an animated style overrides all others, also the background of the caller.
        !StyleSheet.flatten(containerStyle)?.backgroundColor && backgroundStyle,
        containerStyle,
      ]}
    >
      {isLoading ? (
        <ActivityIndicator size={glyphSize} color={glyphColor} />
      ) : (
        <Typography icon={icon} size={glyphSize} color={glyphColor} />
      )}
    </Animated.View>
  );
}

function getTileColors(theme: ThemeColors) {
  return Object.fromEntries(
    Object.entries(buttonTileColors).map(([variant, [rest, pressed, glyph]]) => [
      variant,
      {
        rest: resolveColor(rest, theme),
        pressed: resolveColor(pressed, theme),
        glyph: resolveColor(glyph, theme),
      },
    ]),
  ) as Record<ButtonStyleVariantEnum, { rest: string; pressed: string; glyph: string }>;
}

const styles = StyleSheet.create({ tile: { borderRadius: 16 } });
