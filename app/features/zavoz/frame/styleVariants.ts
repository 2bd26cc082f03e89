/*
 * Maps a button variant and its active state to the names of a button style, an icon colour and a
 * background. It returns names, not colours, so the result doesn't depend on the current theme.
 */
import { assertNeverOrThrow } from '@/services/utils/assertNever';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { TextColorEnum } from '@/ui/theme/textColors';
import type { TextColorName, ThemedViewStyleName } from '@/ui/theme/themedStyles';

export enum ZavozButtonStyleVariantEnum {
  Primary = 'Primary',
  Secondary = 'Secondary',
  General = 'General',
}

interface ZavozButtonColors {
  buttonStyleVariant: ButtonStyleVariantEnum;
  iconColorVariant: TextColorName;
  backgroundThemedStylesVariant: ThemedViewStyleName;
}

/**
 * For example, `Primary` gives a black button with a `red300` icon, and when active a red button
 * with a white icon.
 */
export function calculateZavozTelematicsStyleVariant(
  variant: ZavozButtonStyleVariantEnum,
  isActive = false,
): ZavozButtonColors {
  const { Black, Red, White } = ButtonStyleVariantEnum;
  switch (variant) {
    case ZavozButtonStyleVariantEnum.Primary:
      return {
        buttonStyleVariant: isActive ? Red : Black,
        iconColorVariant: isActive ? 'white' : 'red300',
        backgroundThemedStylesVariant: 'commonBackground',
      };
    // Here only the button changes with the state; the icon keeps the `warning` colour.
    case ZavozButtonStyleVariantEnum.Secondary:
      return {
        buttonStyleVariant: isActive ? White : Black,
        iconColorVariant: 'warning',
        backgroundThemedStylesVariant: 'commonBackground',
      };
    case ZavozButtonStyleVariantEnum.General:
      return {
        buttonStyleVariant: isActive ? White : Black,
        iconColorVariant: isActive ? TextColorEnum.Primary : TextColorEnum.Alternative,
        backgroundThemedStylesVariant: 'secondary800BG',
      };
    // The cases above cover the whole enum, so `variant` has type `never` here. A new member needs
    // its own case.
    default:
      return assertNeverOrThrow(variant);
  }
}
