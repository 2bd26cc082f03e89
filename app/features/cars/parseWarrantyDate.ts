/** Parses the dealer system's "dd.MM.yyyy" as midnight UTC. Undefined for an invalid date. */
export function parseWarrantyDate(text: unknown): Date | undefined {
  const parts = /^(\d{1,2})\.(\d{1,2})\.(\d{4})$/.exec(String(text ?? '').trim());
  if (!parts) return undefined;
  const [day, month, year] = [Number(parts[1]), Number(parts[2]) - 1, Number(parts[3])];
  const date = new Date(Date.UTC(year, month, day));
  // `Date.UTC` turns 31 February into a day in March.
  return date.getUTCMonth() === month && date.getUTCDate() === day ? date : undefined;
}
