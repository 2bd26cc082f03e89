import { createHash, createHmac, timingSafeEqual } from 'node:crypto';
import { hostname, userInfo } from 'node:os';

/**
 * The key is derived from this machine, so that a restart signs nobody out and no file contains it. That is
 * safe enough for a server that only this machine can reach.
 */
export const SIGNING_KEY = new Uint8Array(
  createHash('sha256').update([hostname(), userInfo().username, __dirname].join('\n')).digest(),
);

const sign = (text: string) => createHmac('sha256', SIGNING_KEY).update(text).digest();

/** Creates a signed token with its data. Tokens for one `purpose` are not valid for another. */
export function seal(purpose: string, content: object): string {
  const text = Buffer.from(JSON.stringify(content)).toString('base64url');
  return `${text}.${sign(`${purpose}.${text}`).toString('base64url')}`;
}

/** Null if the signature is wrong, or was made for another purpose. */
export function unseal<Content>(purpose: string, token: string): Content | null {
  const [text = '', signature = ''] = token.split('.');
  const expected = sign(`${purpose}.${text}`);
  const given = Buffer.from(signature, 'base64url');
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null;
  return JSON.parse(Buffer.from(text, 'base64url').toString('utf8')) as Content;
}
