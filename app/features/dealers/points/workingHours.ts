import type { Locale } from 'date-fns';
import { format } from 'date-fns/format';
import { getISODay } from 'date-fns/getISODay';
import { setISODay } from 'date-fns/setISODay';

import type { ExternalDealerResponse, ExternalDealerWorkDay } from '@/api/users/ExternalDealersApi';
import type { LocalizedStrings } from '@/services/locale/localizedStrings';
import { capitalizeFirstLetter } from '@/services/utils/texts';

export interface WorkingStatus {
  text: string;
  /** The dealer is open on this day. Does not depend on the current time. */
  isOpen: boolean;
}

function describeDay(
  day: ExternalDealerWorkDay | undefined,
  { dealers, formatString }: LocalizedStrings,
): WorkingStatus | null {
  if (day?.is_day_off === '1') return { text: dealers.workTime.dayOff, isOpen: false };
  if (!day?.begin || !day.end) return null;
  return { text: formatString(dealers.workTime.open, day.begin, day.end), isOpen: true };
}

/** Null if the dealer's data for today is missing. */
export const getDealerWorkingStatus = (
  { workTime }: Pick<ExternalDealerResponse, 'workTime'>,
  translations: LocalizedStrings,
  now = new Date(),
) => describeDay(workTime?.[getISODay(now) - 1], translations);

/** "Mon - Open from 09:00 to 21:00", for each day with data. */
export function describeWeek(
  workTime: readonly ExternalDealerWorkDay[],
  translations: LocalizedStrings,
  locale: Locale,
): string[] {
  const pattern = locale.code === 'ru' ? 'EEEEEE' : 'E';
  return workTime.flatMap((day, index) => {
    const hours = describeDay(day, translations);
    const dayName = format(setISODay(new Date(), index + 1), pattern, { locale });
    return hours ? `${capitalizeFirstLetter(dayName)} - ${hours.text}` : [];
  });
}
