import type { Operation } from './operation';

const secretKeys = new Set<string>();
const secretPaths: RegExp[] = [];

/** Called for all operations, so that `maskSecretParameters` knows every URL of the API. */
export function registerSecretParameters({ path, parameters }: Operation): void {
  for (const { key, place, secret } of parameters) {
    if (secret && place === 'path') secretPaths.push(createPathPattern(path, key));
    else if (secret) secretKeys.add(key.toLowerCase());
  }
}

function createPathPattern(path: string, key: string): RegExp {
  const [before = ''] = path.split(`{${key}}`);
  return new RegExp(`(${before.replace(/\{\w+\}/g, '[^/]+')})[^/?#\\s"'<>]+`, 'g');
}

/** Masks secret values in all URLs of a text. Use it for logs, crash reports and error texts. */
export function maskSecretParameters(text: string): string {
  const masked = text.replace(/([?&])([^=&#?\s]+)=[^&#\s"'<>]*/g, (pair, separator: string, key: string) =>
    secretKeys.has(decodeKey(key).toLowerCase()) ? `${separator}${key}=***` : pair,
  );
  return secretPaths.reduce((result, path) => result.replace(path, '$1***'), masked);
}

function decodeKey(key: string): string {
  try {
    return decodeURIComponent(key);
  } catch {
    return key;
  }
}
