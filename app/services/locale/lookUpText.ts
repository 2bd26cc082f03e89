import { lookUp } from '@/services/utils/lookUp';

/** Finds a text by a value of the backend, like a status. Undefined if the group has no such text. */
export function lookUpText(group: object, key: unknown): string | undefined {
  const entry: unknown = lookUp(group, key);
  return typeof entry === 'string' ? entry : undefined;
}
