import { Typography } from '@/ui/kit/basics/Typography';

type FormErrorProps = { message?: string };

/** What went wrong with a form as a whole; a field shows its own error. */
export function FormError({ message }: FormErrorProps) {
  if (!message) return null;
  return (
    <Typography size={12} colorVariant="red300" accessibilityRole="alert" aria-live="polite">
      {message}
    </Typography>
  );
}
