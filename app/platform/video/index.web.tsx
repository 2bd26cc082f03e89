import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { VideoPlayerProps } from './types';

// Not expo-video's browser version, because it throws an uncaught error for every interrupted start.
export function VideoPlayer({
  ref,
  uri,
  isPaused,
  isMuted,
  style,
  onLoad,
  onProgress,
  onEnd,
  onError,
}: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  useImperativeHandle(ref, () => ({
    seek: (time) => {
      if (video.current) video.current.currentTime = time;
    },
  }));

  useEffect(() => {
    if (isPaused) video.current?.pause();
    // `play` rejects if the video is paused while it loads. Real errors are reported by the "error" event.
    else video.current?.play().catch(() => undefined);
  }, [isPaused, uri]);

  return (
    <View style={style}>
      <video
        ref={video}
        playsInline
        disablePictureInPicture
        muted={isMuted}
        preload="auto"
        src={uri}
        style={{ width: '100%', height: '100%', objectFit: 'contain' }}
        onCanPlay={({ currentTarget }) => onLoad?.(currentTarget.duration)}
        onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime, currentTarget.duration)}
        onEnded={() => onEnd?.()}
        onError={() => onError?.()}
      />
    </View>
  );
}
