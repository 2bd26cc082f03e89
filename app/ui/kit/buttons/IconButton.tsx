/*
 * Builds a square icon button in one of three sizes on top of the general `Button`. The size
 * variant sets the box, the default glyph size and the touch margin; a spinner of the same size
 * and colour takes the glyph's place while loading.
 */
import { UXTapZone8 } from '@/services/constants/layout';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography, type TextSize } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';

import { Button, type ButtonProps } from './Button';
import { ButtonIconSizeEnum, iconButtonLayoutStyles, iconSizeMap } from './buttonLayoutStyles';
import { ButtonStyleVariantEnum, getButtonStyleKey } from './buttonStyleVariants';
import { useButtonIconColorMap } from './buttonThemedStyles';

export interface IconButtonProps extends ButtonProps {
  accessibilityLabel: string;
  icon?: IconGlyph;
  sizeVariant?: ButtonIconSizeEnum;
  iconSize?: TextSize;
  iconColor?: string;
  isLoading?: boolean;
}

/**
 * The default of `iconSize` reads `sizeVariant`, so `sizeVariant` must stay before it. Small gives
 * a 16 glyph in a box of 32.
 */
export function IconButton({
  icon,
  sizeVariant = ButtonIconSizeEnum.Large,
  iconSize = iconSizeMap[sizeVariant],
  iconColor,
  isLoading = false,
  style,
  children,
  ...buttonProps
}: IconButtonProps) {
  const { styleVariant = ButtonStyleVariantEnum.Primary, disabled } = buttonProps;
  const iconColors = useButtonIconColorMap();
  const color = iconColor ?? iconColors[getButtonStyleKey(styleVariant, { disabled })];

  // Loading shows the spinner even when no `icon` is set. It does not disable the button, and the
  // children stay visible beside it.
  const glyph = isLoading ? (
    <ActivityIndicator size={iconSize} color={color} />
  ) : (
    icon && <Typography icon={icon} size={iconSize} color={color} />
  );

  // A caller's `hitSlop` replaces the default for small buttons. Children are wrapped in a
  // function only if they are one, since they then need the press state.
  return (
    <Button
      aria-busy={isLoading}
      hitSlop={sizeVariant === ButtonIconSizeEnum.Small ? UXTapZone8 : undefined}
      {...buttonProps}
      style={[
        sharedLayoutStyles.center,
        iconButtonLayoutStyles.common,
        iconButtonLayoutStyles[sizeVariant],
        style,
      ]}
    >
      {typeof children === 'function' ? (
        (state) => (
          <>
            {glyph}
            {children(state)}
          </>
        )
      ) : (
        <>
          {glyph}
          {children}
        </>
      )}
    </Button>
  );
}
