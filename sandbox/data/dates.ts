/** Seeds use dates relative to today, so that they never become outdated. Negative days are in the past. */
export function dayFromNow(days: number, hours = 10, minutes = 0): Date {
  const day = new Date();
  day.setDate(day.getDate() + days);
  day.setHours(hours, minutes, 0, 0);
  return day;
}

export const isoFromNow = (...day: Parameters<typeof dayFromNow>) => dayFromNow(...day).toISOString();

/** The date format of the dealer system: "dd.MM.yyyy". */
export function toDealerDate(date: Date): string {
  const [day, month] = [date.getDate(), date.getMonth() + 1].map((part) => String(part).padStart(2, '0'));
  return `${day}.${month}.${date.getFullYear()}`;
}

/** Parses "dd.MM.yyyy" and "HH:mm" as local time. Returns undefined for other formats. */
export function readDealerMoment(date: string | null, time: string | null): Date | undefined {
  const [, day, month, year] = /^(\d\d)\.(\d\d)\.(\d{4})$/.exec(date ?? '') ?? [];
  const moment = new Date(`${year}-${month}-${day}T${time}`);
  return toDealerDate(moment) === date ? moment : undefined;
}
