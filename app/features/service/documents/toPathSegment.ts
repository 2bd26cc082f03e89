/** File names can have 255 bytes, and a Russian letter has two. */
const MAX_LENGTH = 100;

/**
 * Security: makes a safe file name from any text. Removes path separators, leading dots, and characters with a
 * special meaning in URLs or file systems.
 */
export function toPathSegment(name: string | number): string {
  const plain = String(name)
    .replace(/[\\/:*?"<>|#%\p{Cc}]/gu, '')
    .replace(/^[.\s]+/, '');
  return [...plain].slice(0, MAX_LENGTH).join('').trimEnd() || '_';
}
