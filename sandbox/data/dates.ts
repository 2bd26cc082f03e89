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
