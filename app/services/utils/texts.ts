import type { Locale } from 'date-fns';
import { formatDuration } from 'date-fns/formatDuration';

/** Hours and minutes in words: "1 hour 30 minutes". A part that is zero is left out. */
export const getDurationString = (minutes: number, locale?: Locale): string =>
  formatDuration({ hours: Math.trunc(minutes / 60), minutes: minutes % 60 }, { locale });

export function capitalizeFirstLetter(text: string, shouldKeepRest = false): string {
  const rest = text.slice(1);
  return text.charAt(0).toUpperCase() + (shouldKeepRest ? rest : rest.toLowerCase());
}

/** A number or text as it is shown; a dash for one that the backend has not sent. */
export const orDash = (value: unknown): string =>
  typeof value === 'string' || Number.isFinite(value) ? String(value) : '—';

/** The parts between the dots of a text ("data.name"); other values come back as they are. */
export function splitOrReturn<T>(value: T): T | string[] {
  return typeof value === 'string' && value.includes('.') ? value.split('.') : value;
}
