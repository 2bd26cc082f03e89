import type { ReactNode } from 'react';
import type { PressableProps, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import type { TextSize } from '@/ui/kit/basics/Typography';
import type { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import type { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import type { HoldEvents } from '@/ui/kit/buttons/useHoldToConfirm';
import type { IconGlyph } from '@/ui/theme/icons';

import type { CarCommand } from './carCommands';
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
  /** What a hold sends; with it the button must be held. */
  getCommand?: (value: ButtonValue, permissions: ZeltoPermissions) => CarCommand;
  onPress?: (value: ButtonValue) => void;
  onSuccess?: () => void;
  /** The screen of the access code is about to open. */
  onNeedVerify?: () => void;

  activeKey?: keyof ZAVVehicleState | null;
  /** Wins over `activeKey`. */
  getValueFromState?: (state: ZAVVehicleState) => ButtonValue | undefined;
  /** Wins over both icons. */
  getIconFromState?: (state: ZAVVehicleState) => IconGlyph | undefined;
  /** In place of the permission that the command needs. Gets an empty state while the car's is unknown. */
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
  /** In place of the size's own. */
  layoutStyle?: ViewStyle;
  rippleColor?: string;
  /** The ripple lies over the content. */
  foreground?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
