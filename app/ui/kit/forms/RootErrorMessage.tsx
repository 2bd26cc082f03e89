import { type Control, type FieldValues, useFormState } from 'react-hook-form';

import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

export interface RootErrorMessageProps<Values extends FieldValues> extends TypographyProps {
  /** Needed outside the form's provider. */
  control?: Control<Values>;
  /** Draws the line also without an error. */
  renderIfEmpty?: boolean;
}

/** What went wrong with a form as a whole: its error under the name "root", which each submission clears. */
export function RootErrorMessage<Values extends FieldValues>({
  control,
  renderIfEmpty = false,
  ...textProps
}: RootErrorMessageProps<Values>) {
  const message = useFormState({ control }).errors.root?.message;
  if (!message && !renderIfEmpty) return null;
  return (
    <Typography size={14} colorVariant="red300" accessibilityRole="alert" aria-live="polite" {...textProps}>
      {message}
    </Typography>
  );
}
