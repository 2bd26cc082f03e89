import { StyleSheet } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum, iconButtonLayoutStyles } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { IconButton, type IconButtonProps } from '@/ui/kit/buttons/IconButton';
import { COLORS } from '@/ui/theme/palettes';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export const CLIMATE_BUTTON_WIDTH = iconButtonLayoutStyles[ButtonIconSizeEnum.Medium].width;

const { Primary, White, WhiteSecondary } = ButtonStyleVariantEnum;

export interface ClimateCarButtonProps extends Omit<IconButtonProps, 'children'> {
  value?: number | boolean;
  /** Whether the function is on in the form. */
  isActive?: boolean;
  /** Whether the car reports the function as on. */
  isRealActive?: boolean;
  isEqualToReal?: boolean;
  /** Shows the value while active. */
  showValue?: boolean;
  forceShowValue?: boolean;
  ignoreVehicleState?: boolean;
}

/** Grey when off, a coloured icon when switched on in the form, filled when the car has confirmed it. */
export function ClimateCarButton({
  value,
  isActive = false,
  isRealActive,
  isEqualToReal,
  showValue,
  forceShowValue,
  ignoreVehicleState,
  style,
  ...buttonProps
}: ClimateCarButtonProps) {
  const { primary200, primary400, secondary500 } = useAppTheme();
  const isConfirmed = isActive && !!(ignoreVehicleState || (isRealActive && isEqualToReal));
  const pendingStyle = isActive ? ([White, primary400] as const) : ([WhiteSecondary, secondary500] as const);
  const [styleVariant, color] = isConfirmed ? [Primary, COLORS.secondary100] : pendingStyle;
  // Browsers have `aria-pressed` instead of `selected`. "mixed" means that the car has not confirmed the change yet.
  const browserProps: object = { 'aria-pressed': isActive && !isConfirmed ? 'mixed' : isActive };

  return (
    <IconButton
      ignoreDisabledStyle
      sizeVariant={ButtonIconSizeEnum.Medium}
      styleVariant={styleVariant}
      iconColor={buttonProps.disabled && isConfirmed ? primary200 : undefined}
      accessibilityState={{ selected: isActive }}
      {...browserProps}
      {...buttonProps}
      style={[styles.button, style]}
    >
      {(forceShowValue || (showValue && isActive)) && (
        <Typography
          fontWeight={700}
          textAlign="center"
          color={buttonProps.disabled ? primary200 : color}
          style={styles.value}
        >
          {String(value)}
        </Typography>
      )}
    </IconButton>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 12 },
  value: { position: 'absolute', left: 5, bottom: 3, fontSize: 9 },
});
