/*
 * Shows a label above a date that arrives as text. The caller decides how a valid date is written,
 * so the same component serves lines with and without a time.
 */
import { View } from 'react-native';

import { readDate } from '@/services/utils/dates';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

interface DatedLineProps {
  label: string;
  moment: string | null | undefined;
  toText: (date: Date) => string;
}

/** Shows a dash for a missing or invalid date. */
export function DatedLine({ label, moment, toText }: DatedLineProps) {
  // `toText` runs only for a date that could be read, so callers need no check of their own. This
  // matters for date-fns `format`, which throws on an invalid date.
  const date = readDate(moment);
  return (
    <View style={sharedLayoutStyles.flexShrink}>
      <Typography size={14} colorVariant="SecondaryText">
        {label}
      </Typography>
      <Typography fontWeight={600}>{date ? toText(date) : '—'}</Typography>
    </View>
  );
}
