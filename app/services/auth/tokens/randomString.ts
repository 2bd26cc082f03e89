import { randomBytes } from '@/platform/random';

export const toUrlSafeBase64 = (bytes: Uint8Array): string =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_');

/** URL-safe random text of so many random bytes; padding ends as one "_". */
export const generateRandomString = (byteCount: number): string =>
  toUrlSafeBase64(randomBytes(byteCount)).replace(/=+$/, '_');
