import { createContext, use } from 'react';

export interface ActiveVideo {
  /** The `fullUrlOriginal` of the one video that may play. */
  activeVideoUri?: string;
}

export interface VideoControl {
  /** Without a URI, stops the playing video. */
  setActiveVideoUri: (uri?: string) => void;
  activeVideoUriRef: { readonly current: string | undefined };
}

export const ActiveVideoContext = createContext<ActiveVideo>({ activeVideoUri: '' });

export const VideoControlContext = createContext<VideoControl>({
  setActiveVideoUri: () => undefined,
  activeVideoUriRef: { current: undefined },
});

export const useCommunityVideo = () => use(ActiveVideoContext);

/** Stable value: a component that only stops videos does not re-render when one starts. */
export const useCommunityVideoControl = () => use(VideoControlContext);
