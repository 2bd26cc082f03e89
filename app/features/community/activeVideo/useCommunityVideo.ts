import { createContext, use } from 'react';

export interface ActiveVideo {
  /** The `fullUrlOriginal` of the one video that may play. */
  activeVideoUri?: string;
}

export interface VideoControl {
  /** Without an address nothing plays. */
  setActiveVideoUri: (uri?: string) => void;
  activeVideoUriRef: { readonly current: string | undefined };
}

export const ActiveVideoContext = createContext<ActiveVideo>({ activeVideoUri: '' });

export const VideoControlContext = createContext<VideoControl>({
  setActiveVideoUri: () => undefined,
  activeVideoUriRef: { current: undefined },
});

export const useCommunityVideo = () => use(ActiveVideoContext);

/** Never changes, so whoever only stops the video is not redrawn when one starts. */
export const useCommunityVideoControl = () => use(VideoControlContext);
