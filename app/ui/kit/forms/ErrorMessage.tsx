import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

export interface ErrorMessageProps extends TypographyProps {
  message?: string;
  /** Keeps the line when there is no message. */
  renderIfEmpty?: boolean;
}

/** A red text that screen readers announce. Renders nothing without a message. */
export function ErrorMessage({ message, renderIfEmpty = false, ...textProps }: ErrorMessageProps) {
  if (!message && !renderIfEmpty) return null;
  return (
    <Typography size={14} colorVariant="red300" accessibilityRole="alert" aria-live="polite" {...textProps}>
      {message}
    </Typography>
  );
}
