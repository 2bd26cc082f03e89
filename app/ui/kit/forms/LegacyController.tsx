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
 * What a component bound to a field of a form receives: the caller's settings and these. `style` and
 * `onFocus` are passed on too, but not every control means the same by them.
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
    /** Called as a function with the field's properties; draws an `InputBase` by default. */
    component?: (props: BoundFieldProps<FieldPathValue<Values, Name>>) => ReactElement;
    /** Passes the field's validation error on. The caller's own `error` then shows only while there is none. */
    showsError?: boolean;
    /** Both handlers run after the form's own. */
    onBlur?: (event?: unknown) => void;
  };

/** Binds a component to one field of a form. */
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
          // The form moves the focus to the first field with an error.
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
