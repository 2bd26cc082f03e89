import { useEffect } from 'react';
import type { FieldPath, FieldPathValue, FieldValues, UseFormSetValue } from 'react-hook-form';

/**
 * Fills a form field with the user's data, and again when that data changes. New tokens with the same data do not
 * overwrite typed text.
 */
export function useUserField<Values extends FieldValues>(
  setValue: UseFormSetValue<Values>,
  name: FieldPath<Values>,
  known = '',
): void {
  useEffect(() => {
    setValue(name, known as FieldPathValue<Values, FieldPath<Values>>, { shouldValidate: Boolean(known) });
  }, [setValue, name, known]);
}
