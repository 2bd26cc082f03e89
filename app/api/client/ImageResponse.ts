export const ImageResponseAspectRatioEnum = { Square: 'square', Rectangle: 'rectangle' } as const;
export type ImageResponseAspectRatioEnum =
  (typeof ImageResponseAspectRatioEnum)[keyof typeof ImageResponseAspectRatioEnum];

/** "contain" fits the whole picture into its frame, "cover" fills the frame and crops. */
export const ImageResponseResizeModeEnum = { Contain: 'contain', Cover: 'cover' } as const;
export type ImageResponseResizeModeEnum =
  (typeof ImageResponseResizeModeEnum)[keyof typeof ImageResponseResizeModeEnum];

/** An uploaded picture. All services use this record. */
export interface ImageResponse {
  fullUrlOriginal: string;
  /** Copies for the device pixel ratios 1, 2 and 3. */
  fullUrlPresets?: { x1?: string; x2?: string; x3?: string };
  width: number;
  height: number;
  aspectRatio?: ImageResponseAspectRatioEnum;
  resizeMode?: ImageResponseResizeModeEnum;
}
