import { lookUp } from '@/services/utils/lookUp';

/**
 * The text that a group holds for a value from outside (a status, an error code); nothing when the
 * value is no key of the group, or the key of something other than a text.
 */
export function lookUpText(group: object, key: unknown): string | undefined {
  const entry: unknown = lookUp(group, key);
  return typeof entry === 'string' ? entry : undefined;
}
