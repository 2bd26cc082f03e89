import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

/** Tariff cards are dark in the light theme and light in the dark theme. */
export const TariffText = (props: TypographyProps) => (
  <Typography colorVariant="AlternativeText" {...props} />
);
