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

/** The state of the part that a button controls. Truthy makes the button active; null means unknown. */
export type ButtonValue = string | number | boolean | null;

/** The button's caption, the toast while the command runs, and the toast after it. Missing texts are not shown. */
export interface CommandTexts {
  action?: string;
  process?: string;
  success?: string;
}

type ForwardedProps = Omit<PressableProps, 'style' | 'children' | 'disabled' | 'onPress' | 'onLongPress'>;

export interface TelematicsButtonProps extends ForwardedProps, HoldEvents {
  /** Returns the command that a long hold sends. Without it, the button reacts to taps only. */
  getCommand?: (value: ButtonValue, permissions: ZeltoPermissions) => CarCommand;
  onPress?: (value: ButtonValue) => void;
  onSuccess?: () => void;
  /** Called just before the access code screen opens. */
  onNeedVerify?: () => void;

  /** All buttons with the same part of the car are busy together. By default, those with the same icon. */
  part?: string;
  activeKey?: keyof ZAVVehicleState | null;
  /** Overrides `activeKey`. */
  getValueFromState?: (state: ZAVVehicleState) => ButtonValue | undefined;
  /** Overrides `icon` and `activeIcon`. */
  getIconFromState?: (state: ZAVVehicleState) => IconGlyph | undefined;
  /** Replaces the check of the command's permission. Receives an empty state while the car's state is unknown. */
  getIsDisabledFromState?: (state: ZAVVehicleState, permissions: ZeltoPermissions) => boolean;
  enabled?: boolean;
  /** Disables the button while it is active, for commands that would then change nothing. */
  isDisabledOnActive?: boolean;
  /** Replaces the built-in progress indicator: the caller must then also cover the time of the command. */
  isLoading?: boolean;

  /** Also identifies the toast: buttons with the same icon share one. */
  icon?: IconGlyph;
  activeIcon?: IconGlyph;
  iconSize?: TextSize;
  /** Overrides `activeIconColor` and `defaultIconColor`. */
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
  /** Overrides the layout of `sizeVariant`. */
  layoutStyle?: ViewStyle;
  rippleColor?: string;
  /** Shows the ripple above the content. */
  foreground?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
