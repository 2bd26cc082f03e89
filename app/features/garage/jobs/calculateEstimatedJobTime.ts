import { formatDuration } from 'date-fns/formatDuration';
import { ru } from 'date-fns/locale/ru';

import { localizedStrings } from '@/services/locale/localizedStrings';

/**
 * Counts the remaining items from the job's start. If that time is over, returns a random text from `timesUp`. The
 * minutes are in Russian in both languages.
 */
export function calculateEstimatedJobTime(
  startAt: string | Date,
  countCompleted: number,
  countItems: number,
  secondsPerItem: number,
  now = Date.now(),
): string {
  if (countCompleted === countItems) return '';
  const seconds = (countItems - countCompleted) * secondsPerItem;
  if (now <= new Date(startAt).getTime() + seconds * 1000) {
    const minutes = Math.max(1, Math.floor(seconds / 60));
    return `~\u00A0${formatDuration({ minutes }, { locale: ru })}`;
  }
  const texts = Object.values(localizedStrings.jobs.timesUp);
  return texts[Math.floor(Math.random() * texts.length)] ?? '';
}
