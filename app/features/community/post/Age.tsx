/*
 * Renders the time passed since a date string in the current locale. Caller props are spread after
 * the defaults, so they can replace size and colour.
 */
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';

import { useLocale } from '@/services/locale/useLocale';
import { readDate } from '@/services/utils/dates';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

/** Relative time, like "5 minutes ago". */
export function Age({ since, ...textProps }: TypographyProps & { since?: string }) {
  const { dateLocale } = useLocale();
  const time = readDate(since);
  // A missing date renders nothing; formatDistanceToNow throws on an invalid one.
  if (!time) return null;
  return (
    <Typography size={12} colorVariant="SecondaryText" {...textProps}>
      {formatDistanceToNow(time, { addSuffix: true, locale: dateLocale })}
    </Typography>
  );
}
