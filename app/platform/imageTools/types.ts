export interface ImageSize {
  width: number;
  height: number;
}

export interface ResizedImage extends ImageSize {
  uri: string;
}

/** Creates a JPEG copy in exactly this size (pixels), with full quality. */
export type ResizeImage = (uri: string, size: ImageSize) => Promise<ResizedImage>;
