import type { ImageSize } from '../imageTools/types';

/** Scales down, never up, so that the longest side is at most `maxSize`. */
export function fitWithin({ width, height }: ImageSize, maxSize: number): ImageSize {
  const scale = Math.min(1, maxSize / Math.max(width, height, 1));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
