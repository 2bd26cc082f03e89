/** Only there to parse relative paths; it never reaches the wire. */
export const DUMMY_BASE_URL = 'https://relative.invalid';

/** Separators of list values written into one query entry. */
export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' } as const;

type Address = Pick<URL, 'pathname' | 'search' | 'hash'>;

export function toPathString(address: Address): string {
  return address.pathname + address.search + address.hash;
}

/**
 * Writes the query as an HTML form does (a blank is "+"). Missing values are left out, while false, 0 and ""
 * are sent; a list repeats its key; an object goes as "key.property".
 */
export function setSearchParams(address: Address, query: Record<string, unknown>): void {
  const pairs = new URLSearchParams();
  for (const [key, value] of Object.entries(query)) appendPairs(pairs, key, value);
  address.search = pairs.toString();
}

function appendPairs(pairs: URLSearchParams, key: string, value: unknown): void {
  if (value === null || value === undefined) return;
  if (Array.isArray(value)) {
    for (const item of value) appendPairs(pairs, key, item);
  } else if (typeof value === 'object' && !(value instanceof Date)) {
    for (const [property, item] of Object.entries(value)) appendPairs(pairs, `${key}.${property}`, item);
  } else {
    pairs.append(key, toWireText(value));
  }
}

/** Dates travel in UTC with milliseconds, whatever the device's time zone. */
export function toWireText(value: unknown): string {
  return value instanceof Date ? value.toISOString() : String(value);
}
