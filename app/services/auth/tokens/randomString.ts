import { randomBytes } from '@/platform/random';

export const toUrlSafeBase64 = (bytes: Uint8Array): string =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_');

/** URL-safe base64 of random bytes. Its padding becomes one "_". */
export const generateRandomString = (byteCount: number): string =>
  toUrlSafeBase64(randomBytes(byteCount)).replace(/=+$/, '_');
