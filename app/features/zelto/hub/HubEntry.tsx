import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon, type ButtonWithIconProps } from '@/ui/kit/buttons/ButtonWithIcon';

/** A row of the hub that leads to another screen. */
export const HubEntry = ({
  styleVariant = ButtonStyleVariantEnum.White,
  ...buttonProps
}: ButtonWithIconProps) => <ButtonWithIcon simpleLeftIcon styleVariant={styleVariant} {...buttonProps} />;
