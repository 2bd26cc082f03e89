import { useLocale } from '@/services/locale/useLocale';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

/** Null speed means that the car is not moving. Undefined renders nothing. */
export function SpeedText({
  speedKm,
  ...textProps
}: TypographyProps & { speedKm: number | null | undefined }) {
  const { formatString, telematics } = useLocale().translations;
  if (speedKm === undefined) return null;
  return (
    <Typography fontWeight={600} {...textProps}>
      {speedKm ? formatString(telematics.location.speed, speedKm) : telematics.location.noSpeed}
    </Typography>
  );
}
