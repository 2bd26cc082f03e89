import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon, type ButtonWithIconProps } from '@/ui/kit/buttons/ButtonWithIcon';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** Opens another screen. The text stays readable when disabled. */
export function HubEntry({
  styleVariant = ButtonStyleVariantEnum.White,
  ...buttonProps
}: ButtonWithIconProps) {
  const { SecondaryText } = useThemedStyles();
  return (
    <ButtonWithIcon
      simpleLeftIcon
      styleVariant={styleVariant}
      textStyle={!!buttonProps.disabled && SecondaryText}
      {...buttonProps}
    />
  );
}
