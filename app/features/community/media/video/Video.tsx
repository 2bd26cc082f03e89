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

/** A load that takes longer counts as failed. */
const LOADING_TIMEOUT_MS = 30_000;

// A post and its repost share an address, so the active address alone would let both play.
let pauseLastStarted: (() => void) | undefined;

function withTabLock(pause: () => void) {
  if (pauseLastStarted !== pause) pauseLastStarted?.();
  pauseLastStarted = pause;
}

export interface VideoProps {
  uri?: string;
  previewUri?: string;
  onDoubleClick?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  playerStyle?: StyleProp<ViewStyle>;
  previewStyle?: StyleProp<ViewStyle>;
}

/** A post's video: a still picture until the first tap, and only then a player. Key it by what it shows. */
export const Video = memo(function Video({
  uri,
  previewUri,
  onDoubleClick,
  containerStyle,
  playerStyle,
  previewStyle,
}: VideoProps) {
  const { commonBackground } = useThemedStyles();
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
    setStage((known) => (known === 'preview' ? 'loading' : known));
    withTabLock(pause);
    setActiveVideoUri(uri);
    toggle();
  }, [pause, setActiveVideoUri, toggle, uri]);

  const returnToPreview = useCallback(() => {
    setStage('preview');
    pause();
  }, [pause]);
  useEffect(() => {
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
          // A frame of the video, and so of its shape.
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
