import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { ZAVCommandResult, ZAVVehicleState } from '@/platform/telematicsSdk/types';
import type { TextSize } from '@/ui/kit/basics/Typography';
import type { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import type { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import type { HoldEvents } from '@/ui/kit/buttons/useHoldToConfirm';
import type { IconGlyph } from '@/ui/theme/icons';

import type { ZeltoPermissions } from '../permissions/getIsZAVCommandPermitted';

/** The state of the part that a button commands; truthy makes the button active, null is unknown. */
export type ButtonValue = string | number | boolean | null;

/** The caption, the toast while the command runs, and the one after it. What is missing is not shown. */
export interface CommandTexts {
  action?: string;
  process?: string;
  success?: string;
}

type PassedOn = Omit<PressableProps, 'style' | 'children' | 'disabled' | 'onPress' | 'onLongPress'>;

export interface TelematicsButtonProps extends PassedOn, HoldEvents {
  /** The command. With it the button must be held. Runs again, with the same value, after a renewal. */
  onSafePress?: (value: ButtonValue, permissions: ZeltoPermissions) => Promise<ZAVCommandResult | void>;
  /** False refuses the hold alone, where the tap has a use of its own. */
  getIsHoldPermitted?: (value: ButtonValue, permissions: ZeltoPermissions) => boolean;
  onPress?: (value: ButtonValue) => void;
  onSuccess?: () => void;
  /** The screen of the access code is about to open. */
  onNeedVerify?: () => void;

  activeKey?: keyof ZAVVehicleState | null;
  /** Wins over `activeKey`. */
  getValueFromState?: (state: ZAVVehicleState) => ButtonValue | undefined;
  /** Wins over both icons. */
  getIconFromState?: (state: ZAVVehicleState) => IconGlyph | undefined;
  /** Gets an empty state while the car's is unknown. */
  getIsDisabledFromState?: (state: ZAVVehicleState, permissions: ZeltoPermissions) => boolean;
  enabled?: boolean;
  /** For a held button whose command would change nothing then. */
  isDisabledOnActive?: boolean;
  /** Whoever gives it also shows the wait for the command. */
  isLoading?: boolean;

  /** Buttons with the same icon share their toast. */
  icon?: IconGlyph;
  activeIcon?: IconGlyph;
  iconSize?: TextSize;
  /** Wins over the next two. */
  iconColor?: string;
  activeIconColor?: string;
  defaultIconColor?: string;

  text?: string;
  activeText?: string;
  hideText?: boolean;
  textStyle?: StyleProp<TextStyle>;
  defaultTranslations?: CommandTexts;
  activeTranslation?: CommandTexts;
  doNotShowToasts?: boolean;

  sizeVariant?: ButtonIconSizeEnum;
  styleVariant?: ButtonStyleVariantEnum;
  /** In place of the size's own. Width and height are measured unless both are given. */
  layoutStyle?: ViewStyle;
  rippleColor?: string;
  /** The ripple lies over the content. */
  foreground?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
