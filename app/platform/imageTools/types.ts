export interface ImageSize {
  width: number;
  height: number;
}

export interface ResizedImage extends ImageSize {
  uri: string;
}

/** Writes a JPEG copy of exactly this size, in pixels, at full quality. */
export type ResizeImage = (uri: string, size: ImageSize) => Promise<ResizedImage>;
