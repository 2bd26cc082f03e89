import { useMemo, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

/** Playback state of one video. The returned functions are stable. */
export function useVideoController() {
  const [paused, setPaused] = useState(true);
  const [muted, setMuted] = useState(true);
  /** Played part, from 0 to 1. */
  const progress = useSharedValue(0);

  const operations = useMemo(
    () => ({
      pause: () => setPaused(true),
      toggle: () => setPaused((isPaused) => !isPaused),
      toggleMuted: () => setMuted((isMuted) => !isMuted),
    }),
    [],
  );

  return { paused, muted, progress, ...operations };
}

export type VideoController = ReturnType<typeof useVideoController>;
