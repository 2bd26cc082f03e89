import type { FieldValues, FormState } from 'react-hook-form';

/**
 * True if all fields are valid. react-hook-form's `isValid` is also false for a root error, which would disable the
 * submit button after a network error.
 */
export const isSubmittable = <Values extends FieldValues>({ isValid, errors }: FormState<Values>): boolean =>
  isValid || Object.keys(errors).join() === 'root';
