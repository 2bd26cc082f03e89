import type { CleanText } from './types';

const cut = (address: string) => address.replace(/[?#].*$/, '');

/** Cleans the texts in the data of a breadcrumb or span, and removes queries and fragments from its URLs. */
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
