export interface CompressVideoOptions {
  /** Longest side of the copy in pixels. */
  maxSize: number;
}

/** Writes a smaller copy. The browser cannot, and gives the video itself. */
export type CompressVideo = (uri: string, options: CompressVideoOptions) => Promise<string>;

export interface StillOptions {
  /** Moment of the picture in milliseconds. */
  time: number;
  /** Longest side of the picture in pixels. */
  maxSize: number;
}

export interface VideoStill {
  uri: string;
  /** MIME type. */
  type: string;
  width: number;
  height: number;
}

/** A picture of one moment of a local or a remote video. */
export type MakeVideoStill = (uri: string, options: StillOptions) => Promise<VideoStill>;
