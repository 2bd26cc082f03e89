import type { Locale } from 'date-fns';
import { formatDuration } from 'date-fns/formatDuration';

/** For example "1 hour 30 minutes". Zero parts are omitted. */
export const getDurationString = (minutes: number, locale?: Locale): string =>
  formatDuration({ hours: Math.trunc(minutes / 60), minutes: minutes % 60 }, { locale });

export function capitalizeFirstLetter(text: string, shouldKeepRest = false): string {
  const rest = text.slice(1);
  return text.charAt(0).toUpperCase() + (shouldKeepRest ? rest : rest.toLowerCase());
}

/** Returns a dash if the backend has not sent the value. */
export const orDash = (value: unknown): string =>
  typeof value === 'string' || Number.isFinite(value) ? String(value) : '—';

/** Splits a text at its dots ("data.name"). Returns other values unchanged. */
export function splitOrReturn<T>(value: T): T | string[] {
  return typeof value === 'string' && value.includes('.') ? value.split('.') : value;
}
