import type { FieldValues, FormState } from 'react-hook-form';

/**
 * Whether every field passes its rules. The form library counts a general error as invalid, too, and would
 * so keep the user from trying again after a lost connection.
 */
export const isSubmittable = <Values extends FieldValues>({ isValid, errors }: FormState<Values>): boolean =>
  isValid || Object.keys(errors).join() === 'root';
