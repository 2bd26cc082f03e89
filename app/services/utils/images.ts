import { PixelRatio } from 'react-native';

/** A stored picture or video, with copies for the pixel ratios 1 to 3. */
export interface ImageAddresses {
  fullUrlOriginal?: string | null;
  fullUrlPresets?: Partial<Record<'x1' | 'x2' | 'x3', string | null>> | null;
}

/** A picture, or a record that contains a picture or a video. */
export type MediaRecord = ImageAddresses & { image?: ImageAddresses | null; video?: ImageAddresses | null };

const density = Math.min(Math.max(Math.ceil(PixelRatio.get()), 1), 3) as 1 | 2 | 3;
const preset = `x${density}` as const;

/** Malformed response: with a URL that is not a string, the picture would load for ever. */
const toAddress = (value: unknown): string | undefined =>
  typeof value === 'string' && value ? value : undefined;

export const getOriginalUrl = (record: MediaRecord | null | undefined): string | undefined =>
  toAddress(record?.image?.fullUrlOriginal) ?? toAddress(record?.fullUrlOriginal);

/**
 * The URL for the screen's pixel ratio. A string is returned unchanged. If the kinds contain "video", returns
 * the URL of a video if there is one.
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

// Both also run in animations on the UI thread.
export function calcImageHeight(width: number, baseWidth: number, baseHeight: number): number {
  'worklet';
  return (width / baseWidth) * baseHeight;
}

export function calcImageWidth(height: number, baseWidth: number, baseHeight: number): number {
  'worklet';
  return (height / baseHeight) * baseWidth;
}
