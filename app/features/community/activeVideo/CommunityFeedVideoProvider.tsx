/*
 * Keeps the URI of the playing video in a state and in a ref, and publishes them through two
 * contexts. Starting a video overwrites the previous URI, which is how the earlier one ends.
 * Readers of the state re-render on a change, while users of the control read the ref at the
 * moment of an event.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type PropsWithChildren, useCallback, useMemo, useRef, useState } from 'react';

import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';

import {
  type ActiveVideo,
  ActiveVideoContext,
  type VideoControl,
  VideoControlContext,
} from './useCommunityVideo';

/**
 * A shared object, so stopping when nothing plays sets the same reference and causes no context
 * update.
 */
const nothingPlays: ActiveVideo = {};

/** Plays one video per screen: the last one started. Stops it when the screen or the app loses focus. */
export function CommunityFeedVideoProvider({ children }: PropsWithChildren) {
  const [activeVideo, setActiveVideo] = useState(nothingPlays);
  const activeVideoUriRef = useRef<string>(undefined);

  const control = useMemo<VideoControl>(
    () => ({
      activeVideoUriRef,
      setActiveVideoUri: (uri) => {
        // The ref changes at once, so a handler that runs before the next render already sees the
        // new URI.
        activeVideoUriRef.current = uri;
        setActiveVideo(uri ? { activeVideoUri: uri } : nothingPlays);
      },
    }),
    [],
  );

  const stop = useCallback(() => control.setActiveVideoUri(), [control]);
  // Nothing happens on focus: `stop` is returned as the cleanup, which runs on blur and on
  // unmount.
  useFocusEffect(useCallback(() => stop, [stop]));
  useAppRestoredFromBackground(undefined, stop);

  return (
    <VideoControlContext value={control}>
      <ActiveVideoContext value={activeVideo}>{children}</ActiveVideoContext>
    </VideoControlContext>
  );
}
