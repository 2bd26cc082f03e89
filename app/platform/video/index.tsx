import type * as SdkModule from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';

import type { VideoPlayerProps } from './types';

// Loaded by the first video: the SDK fails at once where its native half is missing, as in tests.
const getSdk = () => require('expo-video') as typeof SdkModule;

const PROGRESS_INTERVAL = 0.25;

export function VideoPlayer({ ref, uri, isPaused, isMuted, style, ...callbacks }: VideoPlayerProps) {
  const { useVideoPlayer, VideoView } = getSdk();
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = PROGRESS_INTERVAL;
  });
  const latest = useRef(callbacks);
  useEffect(() => {
    latest.current = callbacks;
  });

  useImperativeHandle(ref, () => ({
    seek: (time) => player.seekBy(time - player.currentTime),
  }));

  useEffect(() => {
    const subscriptions = [
      player.addListener('statusChange', ({ status }) => {
        if (status === 'readyToPlay') latest.current.onLoad?.(player.duration);
        if (status === 'error') latest.current.onError?.();
      }),
      player.addListener('timeUpdate', ({ currentTime }) =>
        latest.current.onProgress?.(currentTime, player.duration),
      ),
      player.addListener('playToEnd', () => latest.current.onEnd?.()),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player]);

  // Before the start: browsers refuse to play a sound that nobody has pressed for.
  useEffect(() => {
    // eslint-disable-next-line react-hooks/immutability -- the SDK's player is driven by its properties
    player.muted = isMuted;
  }, [isMuted, player]);
  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [isPaused, player]);

  // The default surface is a layer of its own, which rounded corners and fading screens do not reach.
  return (
    <VideoView
      contentFit="contain"
      nativeControls={false}
      player={player}
      style={style}
      surfaceType="textureView"
    />
  );
}
