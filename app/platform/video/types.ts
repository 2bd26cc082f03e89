import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  /** In seconds from the start. */
  seek(time: number): void;
}

/** Plays one video without controls of its own, never in the background, fitted whole. */
export interface VideoPlayerProps {
  ref?: Ref<VideoHandle>;
  uri: string;
  isPaused: boolean;
  isMuted: boolean;
  style?: StyleProp<ViewStyle>;
  /** The video can be played; its duration in seconds. */
  onLoad?: (duration: number) => void;
  /** About four times a second while it plays; both in seconds. */
  onProgress?: (time: number, duration: number) => void;
  onEnd?: () => void;
  onError?: () => void;
}
