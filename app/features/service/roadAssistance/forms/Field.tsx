import { useFormState, type FieldPath, type FieldValues } from 'react-hook-form';

import { type FormRule, requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { LegacyController, type LegacyControllerProps } from '@/ui/kit/forms/LegacyController';

type FieldProps<Values extends FieldValues> = Omit<
  LegacyControllerProps<Values, FieldPath<Values>>,
  'rules'
> & {
  label: string;
  rules?: FormRule;
};

/** A field that shows its own error, and a star when it is mandatory. */
export function Field<Values extends FieldValues>({ label, ...field }: FieldProps<Values>) {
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

/** What both forms ask about the owner's name, to be spread into a `Field`. */
export function useNameFields() {
  const { profile } = useLocale().translations;
  return {
    firstName: {
      name: 'firstName',
      label: profile.name,
      autoComplete: 'given-name',
      rules: requiredValidationRule,
    },
    lastName: {
      name: 'lastName',
      label: profile.lastName,
      autoComplete: 'family-name',
      rules: requiredValidationRule,
    },
    middleName: { name: 'middleName', label: profile.middleName, autoComplete: 'additional-name' },
  } as const;
}
