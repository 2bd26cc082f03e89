import { type Control, type FieldValues, useFormState } from 'react-hook-form';

import { ErrorMessage, type ErrorMessageProps } from './ErrorMessage';

export interface RootErrorMessageProps<Values extends FieldValues> extends Omit<
  ErrorMessageProps,
  'message'
> {
  /** Required outside of the form's provider. */
  control?: Control<Values>;
}

/** An error of the whole form: the one named "root", which each submission clears. */
export function RootErrorMessage<Values extends FieldValues>({
  control,
  ...lineProps
}: RootErrorMessageProps<Values>) {
  const { errors } = useFormState({ control });
  return <ErrorMessage {...lineProps} message={errors.root?.message} />;
}
