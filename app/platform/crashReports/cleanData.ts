import type { CleanText } from './types';

const cut = (address: string) => address.replace(/[?#].*$/, '');

/** The data of a breadcrumb or a span, its texts cleaned and its addresses without queries and fragments. */
export function cleanData<T extends Record<string, unknown>>(
  data: T | undefined,
  clean: CleanText,
): T | undefined {
  if (!data) return undefined;
  const cleanValue = (value: unknown) => {
    if (typeof value !== 'string') return value;
    return clean(/^[a-z][a-z0-9+.-]*:\/\//i.test(value) ? cut(value) : value);
  };
  const entries = Object.entries(data)
    .filter(([key]) => !/(^|\.)(query|fragment)$/.test(key))
    .map(([key, value]) => [key, cleanValue(value)]);
  return Object.fromEntries(entries) as T;
}
