import { useEffect } from 'react';
import type { FieldPath, FieldPathValue, FieldValues, UseFormSetValue } from 'react-hook-form';

/**
 * Fills a field of a form with what is known about the signed-in user, and again when that changes; new
 * tokens with the same content leave alone what has been typed.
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
