/** File systems allow 255 bytes, and a Russian letter takes two. */
const MAX_LENGTH = 100;

/**
 * A name from a user or a server as one step of a file address: it cannot lead out of its folder, nor hold
 * what an address or a file system reads in its own way. Letters and blanks stay.
 */
export function toPathSegment(name: string | number): string {
  const plain = String(name)
    .replace(/[\\/:*?"<>|#%\p{Cc}]/gu, '')
    .replace(/^[.\s]+/, '');
  return [...plain].slice(0, MAX_LENGTH).join('').trimEnd() || '_';
}
