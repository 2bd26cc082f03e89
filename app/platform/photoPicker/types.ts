export type MediaKind = 'photo' | 'video';

export interface PickedMedia {
  uri: string;
  fileName: string;
  /** MIME type. */
  type: string;
  /** In pixels; 0 when unknown. */
  width: number;
  height: number;
  /** In bytes; 0 when unknown. */
  fileSize: number;
  /** In seconds; 0 for photos. */
  duration: number;
}

export interface LibraryOptions {
  kind: MediaKind;
  /** How many may be picked; 0 sets no limit. */
  limit: number;
}

export interface ShotOptions {
  kind: MediaKind;
  /** Longest recording in seconds. Only a wish, which the SDK drops on Android today: measure what comes back. */
  maxDuration?: number;
}

/** Empty when the owner cancels. */
export type PickFromLibrary = (options: LibraryOptions) => Promise<PickedMedia[]>;

/** Opens the system's camera, for which the app needs the camera permission. Nothing when the owner cancels. */
export type TakeWithCamera = (options: ShotOptions) => Promise<PickedMedia | undefined>;
