import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { VideoPlayerProps } from './types';

// Not the SDK's own browser half, which leaves every interrupted start as an uncaught error.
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
    // A pause rejects a start that is still waiting; a real failure comes as the element's own event.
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
