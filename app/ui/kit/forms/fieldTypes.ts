import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconGlyph } from '@/ui/theme/icons';

import type { TextFieldProps } from './TextField';

interface FieldState<Value> {
  value?: Value;
  // Declared as a method for its looser type check: a control may report more types than the form field accepts.
  onChange?(value: NoInfer<Value>): void;
  isDisabled?: boolean;
  isFixedHeight?: boolean;
}

/** Props that `InputBase` passes on to the text field. */
type FieldSettings = Omit<
  TextFieldProps,
  keyof FieldState<unknown> | 'defaultValue' | 'selection' | 'onFocus' | 'onBlur' | 'style' | 'children'
> & { mask?: string };

/** The props that `InputBase` passes to its control; an `Input` accepts all of them. */
export interface FieldControl<Value = string> extends FieldState<Value>, FieldSettings {
  onFocus: () => void;
  onBlur: () => void;
}

export interface InputBaseProps<Value = string> extends FieldState<Value>, FieldSettings {
  /** Renders the control; an `Input` by default. */
  renderControl?: (control: FieldControl<Value>) => ReactElement;
  /** Whether the field has a value, which moves the label up. By default, whether the value is truthy. */
  getHasValue?: (value: Value | undefined) => boolean | undefined;
  label?: string;
  type?: 'password';
  icon?: IconGlyph;
  /** Replaces the icon. */
  customIcon?: ReactNode;
  iconColor?: string;
  onIconClick?: () => void;
  /** The screen reader label of the icon with `onIconClick`; by default the label of the field. */
  iconLabel?: string;
  error?: string;
  /** Shown when there is no error. */
  description?: string;
  /** The style of the line with the error or description. */
  errorStyle?: StyleProp<TextStyle>;
  /** Shows the error as a warning. */
  isWarning?: boolean;
  isConfirmed?: boolean;
  /** For dark or coloured backgrounds. */
  isWhite?: boolean;
  isMaxHeight?: boolean;
  style?: StyleProp<ViewStyle>;
  /** `onFocus` and `onBlur` are called with the current value. */
  onFocus?: (value: Value | undefined) => void;
  onBlur?: (value: Value | undefined) => void;
}
