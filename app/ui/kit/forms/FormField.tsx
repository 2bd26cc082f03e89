import type { FieldPath, FieldValues } from 'react-hook-form';

import { LegacyController, type LegacyControllerProps } from './LegacyController';

export type FormFieldProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> = LegacyControllerProps<Values, Name> & {
  label: string;
  /** Shows a star for a required field. Not every form marks its required fields. */
  hasStar?: boolean;
};

/** A labelled form field that shows its own validation error. */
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
