import type { ReactElement } from 'react';
import {
  Controller,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  type UseControllerProps,
} from 'react-hook-form';

import type { InputBaseProps } from './fieldTypes';
import { InputBase } from './InputBase';

/**
 * The props of a component that is bound to a form field: the caller's props and these. `style` and `onFocus` are
 * passed too, but their types differ between controls.
 */
export interface BoundFieldProps<Value> extends Omit<InputBaseProps<Value>, 'style' | 'onFocus' | 'onBlur'> {
  value: Value;
  onChange: (value: Value) => void;
  onBlur: (event?: unknown) => void;
}

export type LegacyControllerProps<Values extends FieldValues, Name extends FieldPath<Values>> = Pick<
  UseControllerProps<Values, Name>,
  'control' | 'name' | 'rules'
> &
  Omit<InputBaseProps<FieldPathValue<Values, Name>>, 'value' | 'onBlur'> & {
    /** Called as a function with the field's props; the default renders an `InputBase`. */
    component?: (props: BoundFieldProps<FieldPathValue<Values, Name>>) => ReactElement;
    /** Passes the field's validation error. The caller's `error` is then shown only when there is none. */
    showsError?: boolean;
    /** Called after the form's own handler, like `onChange`. */
    onBlur?: (event?: unknown) => void;
  };

export function LegacyController<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  component = (props) => <InputBase {...props} />,
  showsError = false,
  error,
  onChange,
  onBlur,
  ...settings
}: LegacyControllerProps<Values, Name>) {
  return (
    <Controller
      control={control}
      name={name}
      rules={rules}
      render={({ field, fieldState }) =>
        component({
          // Needed by the form to focus the first field with an error.
          ref: field.ref,
          ...(settings as object),
          error: (showsError && fieldState.error?.message) || error,
          value: field.value,
          onChange: (value) => {
            field.onChange(value);
            onChange?.(value);
          },
          onBlur: (event) => {
            field.onBlur();
            onBlur?.(event);
          },
        })
      }
    />
  );
}
