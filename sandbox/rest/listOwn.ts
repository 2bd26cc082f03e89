import type { RestCall } from './routing/handler';

/** The caller's among these records; a guest is refused. */
export function listOwn<Item extends { userId: string }>(call: RestCall, items: readonly Item[]): Item[] {
  const { id } = call.requireUser();
  return items.filter(({ userId }) => userId === id);
}
