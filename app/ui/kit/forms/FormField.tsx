import { useFormState, type FieldPath, type FieldValues } from 'react-hook-form';

import type { FormRule } from '@/services/constants/validationRules';

import { LegacyController, type LegacyControllerProps } from './LegacyController';

type FormFieldProps<Values extends FieldValues, Name extends FieldPath<Values>> = Omit<
  LegacyControllerProps<Values, Name>,
  'rules'
> & {
  label: string;
  rules?: FormRule;
};

/** A field that shows its own error, and a star when it is mandatory. */
export function FormField<Values extends FieldValues, Name extends FieldPath<Values>>({
  label,
  ...field
}: FormFieldProps<Values, Name>) {
  const formState = useFormState({ control: field.control, name: field.name });
  return (
    <LegacyController
      testID={`FIELD.${field.name}`}
      {...field}
      label={field.rules?.required ? `${label}*` : label}
      error={field.control?.getFieldState(field.name, formState).error?.message}
    />
  );
}
