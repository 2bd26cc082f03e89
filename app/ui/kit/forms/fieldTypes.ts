import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconGlyph } from '@/ui/theme/icons';

import type { TextFieldProps } from './TextField';

interface FieldState<Value> {
  value?: Value;
  // A method, since a control may report more than the form's field can hold.
  onChange?(value: NoInfer<Value>): void;
  isDisabled?: boolean;
  isFixedHeight?: boolean;
}

/** What belongs to the text field in the frame, which hands it on. */
type FieldSettings = Omit<
  TextFieldProps,
  keyof FieldState<unknown> | 'defaultValue' | 'selection' | 'onFocus' | 'onBlur' | 'style' | 'children'
> & { mask?: string };

/** What the frame gives to the control that it surrounds; an `Input` takes all of it. */
export interface FieldControl<Value = string> extends FieldState<Value>, FieldSettings {
  onFocus: () => void;
  onBlur: () => void;
}

export interface InputBaseProps<Value = string> extends FieldState<Value>, FieldSettings {
  /** Draws the control: an `Input` by default. */
  renderControl?: (control: FieldControl<Value>) => ReactElement;
  /** Whether the value counts as present, which raises the label. Its truth decides by default. */
  getHasValue?: (value: Value | undefined) => boolean | undefined;
  label?: string;
  type?: 'password';
  icon?: IconGlyph;
  /** Takes the place of the glyph. */
  customIcon?: ReactNode;
  iconColor?: string;
  onIconClick?: () => void;
  /** For screen readers, with `onIconClick`. The label of the field by default. */
  iconLabel?: string;
  error?: string;
  /** Shown while there is no error. */
  description?: string;
  /** Of the line that shows the error or the description. */
  errorStyle?: StyleProp<TextStyle>;
  /** Draws the error as a warning. */
  isWarning?: boolean;
  isConfirmed?: boolean;
  /** On a dark or coloured ground. */
  isWhite?: boolean;
  isMaxHeight?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Both receive the current value. */
  onFocus?: (value: Value | undefined) => void;
  onBlur?: (value: Value | undefined) => void;
}
