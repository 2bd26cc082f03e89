import type { ImageSize } from '../imageTools/types';

/** The size scaled down so that its longest side is at most `maxSize`; never enlarged. */
export function fitWithin({ width, height }: ImageSize, maxSize: number): ImageSize {
  const scale = Math.min(1, maxSize / Math.max(width, height, 1));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
