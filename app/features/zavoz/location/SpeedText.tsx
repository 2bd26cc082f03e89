import { useLocale } from '@/services/locale/useLocale';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

/** How fast the car goes, or that it stands; nothing for a location that has no such field. */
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
