/** Seeds lie so many days before (-) or after today, so that the world never grows old. */
export function dayFromNow(days: number, hours = 10, minutes = 0): Date {
  const day = new Date();
  day.setDate(day.getDate() + days);
  day.setHours(hours, minutes, 0, 0);
  return day;
}

export const isoFromNow = (...day: Parameters<typeof dayFromNow>) => dayFromNow(...day).toISOString();

/** The dealer system writes dates as "dd.MM.yyyy". */
export function toDealerDate(date: Date): string {
  const [day, month] = [date.getDate(), date.getMonth() + 1].map((part) => String(part).padStart(2, '0'));
  return `${day}.${month}.${date.getFullYear()}`;
}

/** The local moment of "dd.MM.yyyy" and "HH:mm"; nothing for any other texts. */
export function readDealerMoment(date: string | null, time: string | null): Date | undefined {
  const [, day, month, year] = /^(\d\d)\.(\d\d)\.(\d{4})$/.exec(date ?? '') ?? [];
  const moment = new Date(`${year}-${month}-${day}T${time}`);
  return toDealerDate(moment) === date ? moment : undefined;
}
