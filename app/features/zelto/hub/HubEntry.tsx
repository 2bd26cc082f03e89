import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon, type ButtonWithIconProps } from '@/ui/kit/buttons/ButtonWithIcon';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** A row of the hub that leads to another screen. One that is barred still says legibly where to. */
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
