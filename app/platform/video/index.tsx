import type * as SdkModule from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';

import type { VideoPlayerProps } from './types';

// Loaded by the first video, because importing it throws where its native module is missing, as in tests.
const getSdk = () => require('expo-video') as typeof SdkModule;

const PROGRESS_INTERVAL_SECONDS = 0.25;

export function VideoPlayer({ ref, uri, isPaused, isMuted, style, ...callbacks }: VideoPlayerProps) {
  const { useVideoPlayer, VideoView } = getSdk();
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = PROGRESS_INTERVAL_SECONDS;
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

  // Autoplay: mute before `play`, because browsers block sound before the first tap.
  useEffect(() => {
    // eslint-disable-next-line react-hooks/immutability -- the SDK's player is driven by its properties
    player.muted = isMuted;
  }, [isMuted, player]);
  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [isPaused, player]);

  // TextureView: the default SurfaceView ignores rounded corners and screen transitions.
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
