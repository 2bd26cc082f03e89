/*
 * Plays one video in place of its preview image. The stage goes from preview to loading on the
 * first tap and to loaded when the player reports it; an error or a timeout leads back to preview.
 * The controller hook holds the playback flags, which go down to both the player and the controls.
 * Starting a video pauses the last started one through a module variable, and a change of the
 * shared active URI pauses it too.
 */
import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { VideoPlayer } from '@/platform/video';
import type { VideoHandle } from '@/platform/video/types';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useVideoController } from './useVideoController';
import { VideoControls } from './VideoControls';
import { useCommunityVideo, useCommunityVideoControl } from '../../activeVideo/useCommunityVideo';

const LOADING_TIMEOUT_MS = 30_000;

// A post and its repost can show the same URI, so comparing `activeVideoUri` would let both play.
let pauseLastStarted: (() => void) | undefined;

function pauseOtherVideo(pause: () => void) {
  // Without this check, a tap on the playing video would first pause it and then toggle it back to
  // playing. The comparison relies on `pause` keeping its identity across renders.
  if (pauseLastStarted !== pause) pauseLastStarted?.();
  pauseLastStarted = pause;
}

export interface VideoProps {
  /**
   * Without it, taps do nothing and the player is never mounted.
   */
  uri?: string;
  previewUri?: string;
  onDoubleClick?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  playerStyle?: StyleProp<ViewStyle>;
  previewStyle?: StyleProp<ViewStyle>;
}

/**
 * Shows a preview image and mounts the player on the first tap. Set `key` to the video, so that state is not reused.
 */
export const Video = memo(function Video({
  uri,
  previewUri,
  onDoubleClick,
  containerStyle,
  playerStyle,
  previewStyle,
}: VideoProps) {
  const { commonBackground } = useThemedStyles();
  // `pause` and `toggle` are taken out because the rest is spread into the controls, which get
  // `handleToggle` instead.
  const { pause, toggle, ...playback } = useVideoController();
  const [stage, setStage] = useState<'preview' | 'loading' | 'loaded'>('preview');
  const [picture, setPicture] = useState<{ width: number; height: number }>();
  const player = useRef<VideoHandle>(null);

  const { setActiveVideoUri } = useCommunityVideoControl();
  const isActive = useCommunityVideo().activeVideoUri === uri;
  useEffect(() => {
    if (!isActive) pause();
  }, [isActive, pause]);

  const handleToggle = useCallback(() => {
    if (!uri) return;
    // Only the first tap changes the stage, so pausing a loaded video doesn't bring the spinner
    // back.
    setStage((known) => (known === 'preview' ? 'loading' : known));
    pauseOtherVideo(pause);
    setActiveVideoUri(uri);
    toggle();
  }, [pause, setActiveVideoUri, toggle, uri]);

  // The pause is needed because the first tap has already cleared the paused flag. If it stayed
  // cleared, the next tap would mount the player paused.
  const returnToPreview = useCallback(() => {
    setStage('preview');
    pause();
  }, [pause]);
  useEffect(() => {
    // Leaving this stage for any reason runs the cleanup, so a loaded video isn't sent back by an
    // old timer.
    if (stage !== 'loading') return undefined;
    const timer = setTimeout(returnToPreview, LOADING_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [returnToPreview, stage]);

  return (
    <View testID="COMMUNITY.VIDEO" style={[styles.box, containerStyle]}>
      {!!uri && stage !== 'preview' && (
        <VideoPlayer
          ref={player}
          uri={uri}
          isPaused={playback.paused}
          isMuted={playback.muted}
          style={[StyleSheet.absoluteFill, commonBackground, playerStyle]}
          onLoad={() => setStage('loaded')}
          onProgress={(time, duration) => playback.progress.set(duration > 0 ? time / duration : 0)}
          onEnd={() => {
            // Pausing and rewinding lets the next tap play the video from the start.
            pause();
            player.current?.seek(0);
          }}
          onError={returnToPreview}
        />
      )}
      {stage !== 'loaded' && (
        <ResizableImage
          file={previewUri}
          contentFit="contain"
          style={[StyleSheet.absoluteFill, previewStyle]}
          // The preview is a frame of the video, so it has the same aspect ratio.
          onLoad={({ source }) => setPicture(source)}
        />
      )}
      {stage === 'loading' ? (
        <ActivityIndicator size={20} colorVariant="primary400" style={StyleSheet.absoluteFill} />
      ) : (
        <VideoControls {...playback} picture={picture} toggle={handleToggle} onDoubleClick={onDoubleClick} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ box: { flexGrow: 1, overflow: 'hidden' } });
