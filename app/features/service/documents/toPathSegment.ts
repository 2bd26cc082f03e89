/** File names can have 255 bytes, and a Russian letter has two. */
const MAX_LENGTH = 100;

/**
 * Turns a name from a user or a server into a safe file name: removes path separators, leading dots, and
 * characters with a special meaning in URLs or file systems. Keeps letters and spaces.
 */
export function toPathSegment(name: string | number): string {
  const plain = String(name)
    .replace(/[\\/:*?"<>|#%\p{Cc}]/gu, '')
    .replace(/^[.\s]+/, '');
  return [...plain].slice(0, MAX_LENGTH).join('').trimEnd() || '_';
}
