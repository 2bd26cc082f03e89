import type { FieldPath, FieldValues } from 'react-hook-form';

import { LegacyController, type LegacyControllerProps } from './LegacyController';

export type FormFieldProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> = LegacyControllerProps<Values, Name> & {
  label: string;
  /** Marks the field as required: not every form does. */
  hasStar?: boolean;
};

/** A labelled field of a form that shows its own validation error. */
export function FormField<Values extends FieldValues, Name extends FieldPath<Values>>({
  label,
  hasStar = false,
  ...field
}: FormFieldProps<Values, Name>) {
  return (
    <LegacyController
      showsError
      testID={`FIELD.${field.name}`}
      {...field}
      label={hasStar ? `${label}*` : label}
    />
  );
}
