import { createHash, randomBytes } from 'node:crypto';

export function randomToken(bytes = 24): string {
  return randomBytes(bytes).toString('base64url');
}

/** Shows whether two requests have the same token without revealing it. */
export function fingerprint(secret: string): string {
  return createHash('sha256').update(secret).digest('hex').slice(0, 8);
}

const SECRET_WORD = /password|token|secret|verifier|challenge|session|cookie|authorization/i;
/** The last three are short parameter names for passwords in the query of one service. */
const SECRET_NAMES = new Set(['code', 'pin', 'pincode', 'p', 'op', 'np']);

/** Returns a copy with the same structure, in which all values that look secret are replaced. */
export function maskSecrets(value: unknown, key = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => maskSecrets(item, key));
  if (value !== null && typeof value === 'object') {
    return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, maskSecrets(item, name)]));
  }
  const isSecret = SECRET_WORD.test(key) || SECRET_NAMES.has(key.toLowerCase());
  return isSecret && value !== null && value !== undefined && value !== '' ? '***' : value;
}
