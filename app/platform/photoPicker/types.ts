export type MediaKind = 'photo' | 'video';

export interface PickedMedia {
  uri: string;
  fileName: string;
  type: string;
  /** Pixels. 0 if unknown. */
  width: number;
  height: number;
  /** Bytes. 0 if unknown. */
  fileSize: number;
  /** Seconds. 0 for photos. */
  duration: number;
}

export interface LibraryOptions {
  kind: MediaKind;
  /** Maximum number of files. 0 means no limit. */
  limit: number;
}

export interface ShotOptions {
  kind: MediaKind;
  /** Seconds. Ignored on Android at the moment, so check the duration of the result. */
  maxDuration?: number;
}

/** Empty if the user cancels. */
export type PickFromLibrary = (options: LibraryOptions) => Promise<PickedMedia[]>;

/** Opens the system's camera. Requires the camera permission. Resolves to undefined if the user cancels. */
export type TakeWithCamera = (options: ShotOptions) => Promise<PickedMedia | undefined>;
