/** Longest side of an uploaded photo in pixels. */
const MAX_PHOTO_SIZE = 1920;

interface Size {
  width: number;
  height: number;
}

/** Scales a photo down, never up. One of unknown size may fill the whole square. */
export function getPhotoSize({ width, height }: Size): Size {
  if (!width || !height) return { width: MAX_PHOTO_SIZE, height: MAX_PHOTO_SIZE };
  const scale = Math.min(1, MAX_PHOTO_SIZE / Math.max(width, height));
  return { width: width * scale, height: height * scale };
}
