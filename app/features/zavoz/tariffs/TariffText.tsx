import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

/** A text on a tariff's card or panel, which has the opposite colours of the page. */
export const TariffText = (props: TypographyProps) => (
  <Typography colorVariant="AlternativeText" {...props} />
);
