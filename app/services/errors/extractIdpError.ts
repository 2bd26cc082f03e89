import { isWebPage } from '@/services/backend/steps/rejectWebPages';
import { isRecord } from '@/services/utils/values';

/**
 * The message in a response body of the identity service; "" when it has none, or when a proxy sent an HTML page. Also
 * takes an error's own message, which is returned unchanged.
 */
export function extractIdpError(value: unknown): string {
  if (!value || isWebPage(value)) return '';
  if (!isRecord(value)) return Array.isArray(value) ? value.join('\n') : String(value);
  const inner = Array.isArray(value.error) ? '' : extractIdpError(value.error);
  if (inner) return inner;
  if (typeof value.message === 'string') return value.message;
  return Object.values(value)
    .filter((field) => Array.isArray(field))
    .map((items) => items.join('\n'))
    .join('\n');
}
