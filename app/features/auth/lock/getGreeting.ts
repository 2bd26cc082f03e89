/*
 * Picks the localized welcome greeting for an hour of the day.
 */
import { localizedStrings } from '@/services/locale/localizedStrings';

/** `hour`: 0 to 23, local time. */
export function getGreeting(hour: number): string {
  const { goodMorning, goodAfternoon, goodEvening, goodNight } = localizedStrings.welcome;
  // Night spans midnight, so 23 has to be caught here, before the evening check would match it.
  if (hour < 5 || hour === 23) return goodNight;
  if (hour >= 17) return goodEvening;
  return hour >= 12 ? goodAfternoon : goodMorning;
}
