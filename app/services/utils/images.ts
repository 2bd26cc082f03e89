import { PixelRatio } from 'react-native';

/** A stored picture or video with ready-made sizes for the screen densities 1 to 3. */
export interface ImageAddresses {
  fullUrlOriginal?: string | null;
  fullUrlPresets?: Partial<Record<'x1' | 'x2' | 'x3', string | null>> | null;
}

/** The picture itself, or a record that wraps a picture or a video. */
export type MediaRecord = ImageAddresses & { image?: ImageAddresses | null; video?: ImageAddresses | null };

const density = Math.min(Math.max(Math.ceil(PixelRatio.get()), 1), 3) as 1 | 2 | 3;
const preset = `x${density}` as const;

/** A picture whose address is no text would be waited for without end. */
const toAddress = (value: unknown): string | undefined =>
  typeof value === 'string' && value ? value : undefined;

/** The address of the full-size picture. */
export const getOriginalUrl = (record: MediaRecord | null | undefined): string | undefined =>
  toAddress(record?.image?.fullUrlOriginal) ?? toAddress(record?.fullUrlOriginal);

/**
 * The address that suits this screen. A text is taken as an address already. With "video" among the
 * kinds, a record that holds a video gives the video's address.
 */
export function getImageUri(
  file: string | MediaRecord | null | undefined,
  kinds: readonly string[] = [],
): string | undefined {
  if (!file || typeof file !== 'object') return toAddress(file);
  if (file.video && kinds.includes('video')) return toAddress(file.video.fullUrlOriginal);
  const presets = 'fullUrlPresets' in file ? file.fullUrlPresets : file.image?.fullUrlPresets;
  return toAddress(presets?.[preset]) ?? getOriginalUrl(file);
}

// Both also run on the rendering thread, inside animations.
export function calcImageHeight(width: number, baseWidth: number, baseHeight: number): number {
  'worklet';
  return (width / baseWidth) * baseHeight;
}

export function calcImageWidth(height: number, baseWidth: number, baseHeight: number): number {
  'worklet';
  return (height / baseHeight) * baseWidth;
}
