/** `URL` cannot parse a relative path without a base. It is removed before the request is sent. */
export const DUMMY_BASE_URL = 'https://relative.invalid';

/** Separators for lists in a single query value. */
export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' } as const;

type Address = Pick<URL, 'pathname' | 'search' | 'hash'>;

export function toPathString(address: Address): string {
  return address.pathname + address.search + address.hash;
}

/**
 * Encodes like an HTML form (a space is "+"). Null and undefined are omitted, but false, 0 and "" are sent. A
 * list repeats its key, an object becomes "key.property".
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

/** Dates are sent as ISO 8601 in UTC, whatever the time zone of the device. */
export function toWireText(value: unknown): string {
  return value instanceof Date ? value.toISOString() : String(value);
}
