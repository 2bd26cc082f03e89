import type { Locale } from 'date-fns';

import type { ScoringStatistics } from '@/api/telematics/ScoringApi';
import { noBreakSpace } from '@/services/constants/characters';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { formatNumber } from '@/services/utils/numberFormats';
import { getDurationString } from '@/services/utils/texts';
import { pluralize } from '@/ui/text/pluralize';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';

export interface DrivingStyle {
  /** Missing until there has been a trip. */
  score?: { title: string; score: number };
  scoringData: { icon: IconGlyph; text: string }[];
}

function getScoreTitle(score: number): string {
  const bands = localizedStrings.telematics.zidaduSettings.drivingStyle.score;
  if (score > 100) return 'Unknown';
  if (score < 20) return bands[0];
  if (score < 40) return bands[1];
  return score < 80 ? bands[2] : bands[3];
}

export function formatZavozTelematicsDrivingStyle(
  statistics: ScoringStatistics | null | undefined,
  dateLocale: Locale,
): DrivingStyle {
  const { common, telematics } = localizedStrings;
  const { tripForms } = telematics.zidaduSettings.drivingStyle;
  const formatSpeed = (speed: number) => `${speed.toFixed(1)} ${common.km}/${common.hourShort}`;
  // Non-breaking spaces keep each number and its unit on one line.
  const formatDuration = (minutes: number) =>
    getDurationString(Math.trunc(minutes), dateLocale).replace(/(\d) /g, `$1${noBreakSpace}`) || '-';
  const tile = (field: keyof ScoringStatistics, icon: IconGlyph, format: (value: number) => string) => {
    const value = statistics?.[field];
    return value ? [{ icon, text: format(value) }] : [];
  };

  const score = statistics?.numberOfTrips === 0 ? undefined : statistics?.score;

  return {
    score: typeof score === 'number' ? { title: getScoreTitle(score), score } : undefined,
    scoringData: [
      ...tile('distanceKm', IconEnum.Road, (km) => `${formatNumber(km)} ${common.km}`),
      ...tile('maxSpeedKmH', IconEnum.GaugeMax24, formatSpeed),
      ...tile('averageSpeedKmH', IconEnum.GaugeMid24, formatSpeed),
      ...tile(
        'numberOfTrips',
        IconEnum.Car,
        (trips) => `${formatNumber(trips)} ${pluralize(trips, tripForms)}`,
      ),
      ...tile('durationMin', IconEnum.Time, formatDuration),
      ...tile(
        'fuelConsumptionPer100Km',
        IconEnum.Fuel24,
        (fuel) => `${fuel.toFixed(1)} ${common.literPer100Km}`,
      ),
    ],
  };
}
