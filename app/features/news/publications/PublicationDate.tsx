import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

import { formatPublicationDate } from './formatPublicationDate';

type PublicationDateProps = TypographyProps & { date: string | null | undefined };

export function PublicationDate({ date, ...typographyProps }: PublicationDateProps) {
  const text = formatPublicationDate(date);
  if (!text) return null;
  return (
    <Typography size={14} colorVariant="SecondaryText" numberOfLines={1} {...typographyProps}>
      {text}
    </Typography>
  );
}
