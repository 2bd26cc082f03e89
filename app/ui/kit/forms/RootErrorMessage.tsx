import { type Control, type FieldValues, useFormState } from 'react-hook-form';

import { ErrorMessage, type ErrorMessageProps } from './ErrorMessage';

export interface RootErrorMessageProps<Values extends FieldValues> extends Omit<
  ErrorMessageProps,
  'message'
> {
  /** Needed outside the form's provider. */
  control?: Control<Values>;
}

/** What went wrong with a form as a whole: its error under the name "root", which each submission clears. */
export function RootErrorMessage<Values extends FieldValues>({
  control,
  ...lineProps
}: RootErrorMessageProps<Values>) {
  const { errors } = useFormState({ control });
  return <ErrorMessage {...lineProps} message={errors.root?.message} />;
}
