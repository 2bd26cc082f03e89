const cut = (address: string) => address.replace(/[?#].*$/, '');

/** The data of a breadcrumb or a span without the queries and fragments of its addresses. */
export function withoutQuery<T extends Record<string, unknown>>(data: T | undefined): T | undefined {
  if (!data) return undefined;
  const entries = Object.entries(data)
    .filter(([key]) => !/(^|\.)(query|fragment)$/.test(key))
    .map(([key, value]) => [
      key,
      typeof value === 'string' && /^[a-z][a-z0-9+.-]*:\/\//i.test(value) ? cut(value) : value,
    ]);
  return Object.fromEntries(entries) as T;
}
