export interface CompressVideoOptions {
  /** Longest side in pixels. */
  maxSize: number;
}

/** Creates a smaller copy. In the browser returns the original video. */
export type CompressVideo = (uri: string, options: CompressVideoOptions) => Promise<string>;

export interface StillOptions {
  /** Milliseconds from the start. */
  time: number;
  /** Longest side in pixels. */
  maxSize: number;
}

export interface VideoStill {
  uri: string;
  type: string;
  width: number;
  height: number;
}

export type MakeVideoStill = (uri: string, options: StillOptions) => Promise<VideoStill>;
