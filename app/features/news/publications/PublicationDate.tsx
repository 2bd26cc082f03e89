import { formatDate } from '@/services/utils/dates';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

type PublicationDateProps = TypographyProps & { date: string | null | undefined };

export function PublicationDate({ date, ...typographyProps }: PublicationDateProps) {
  // "5 марта 2024 г.": in the default locale of date-fns, not in the user's language.
  const text = formatDate(date, 'PPP');
  if (!text) return null;
  return (
    <Typography size={14} colorVariant="SecondaryText" numberOfLines={1} {...typographyProps}>
      {text}
    </Typography>
  );
}
