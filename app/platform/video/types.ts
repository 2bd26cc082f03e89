import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  /** Seconds from the start. */
  seek(time: number): void;
}

/** A video without controls. It fits into its box completely, and pauses in the background. */
export interface VideoPlayerProps {
  ref?: Ref<VideoHandle>;
  uri: string;
  isPaused: boolean;
  isMuted: boolean;
  style?: StyleProp<ViewStyle>;
  /** The video can be played. `duration` is in seconds. */
  onLoad?: (duration: number) => void;
  /** Called about four times a second during playback. Both values are in seconds. */
  onProgress?: (time: number, duration: number) => void;
  onEnd?: () => void;
  onError?: () => void;
}
