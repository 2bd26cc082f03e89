import type { RestCall } from './routing/handler';

/** Returns the caller's records. Rejects guests. */
export function listOwn<Item extends { userId: string }>(call: RestCall, items: readonly Item[]): Item[] {
  const { id } = call.requireUser();
  return items.filter(({ userId }) => userId === id);
}
