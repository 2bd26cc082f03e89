/*
 * Turns taps on a video into playback actions and draws the icons, the sound button and the
 * progress bar over it. Gesture callbacks run as worklets: they start the icon animation at once
 * and hand the caller's function to the React Native thread. The `paused` flag decides whether a
 * play icon exists, while shared values drive the icon animations and the bar. The measured box
 * and the preview size place the button and the bar at the edges of the visible picture.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { useLayout } from '@/ui/kit/layout/useLayout';
import { pressByEnter } from '@/ui/text/pressByEnter';
import { COLORS } from '@/ui/theme/palettes';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getPictureEdges } from './getPictureEdges';
import type { VideoController } from './useVideoController';
import { AnimatedIconCover, flashCover } from '../AnimatedIconCover';
import { createTap, LET_BROWSER_SCROLL } from '../mediaGestures';
import { HeartSign, PlaySign, SoundSign } from '../mediaSigns';

/** A single tap starts only after this time. The library's default of 500 ms feels slow. */
const DOUBLE_TAP_DELAY_MS = 250;

interface VideoControlsProps extends Omit<VideoController, 'pause'> {
  /** Size of the preview image, which may be smaller than the container. */
  picture?: { width: number; height: number };
  /**
   * Without it there is no heart, and a single tap doesn't wait for a second one.
   */
  onDoubleClick?: () => void;
}

export function VideoControls({
  picture,
  paused,
  muted,
  progress,
  toggle,
  toggleMuted,
  onDoubleClick,
}: VideoControlsProps) {
  const texts = useLocale().translations.screenReader;
  const { activeEffectColor, isLight, primary200 } = useAppTheme();
  const { altBackground, primary400BG } = useThemedStyles();
  const { onLayout, ...box } = useLayout();
  const playProgress = useSharedValue(muted ? 1 : 0);
  const heartProgress = useSharedValue(0);

  // The gesture is rebuilt only when one of these inputs changes, so callers should pass stable
  // functions.
  const gesture = useMemo(() => {
    const tap = createTap(1)
      .hitSlop(layoutPadding)
      .onStart(() => {
        'worklet';
        playProgress.set(1);
        // `toggle` is a plain function that sets React state, so a worklet can't call it directly.
        scheduleOnRN(toggle);
      });
    if (!onDoubleClick) return tap;
    const doubleTap = createTap(2)
      .maxDelay(DOUBLE_TAP_DELAY_MS)
      .hitSlop(layoutPadding)
      .onStart(() => {
        'worklet';
        flashCover(heartProgress);
        scheduleOnRN(onDoubleClick);
      });
    // The order sets the priority: the single tap waits until the double tap has failed. The other
    // way round, the first tap of a pair would already toggle playback.
    return Gesture.Exclusive(doubleTap, tap);
  }, [heartProgress, onDoubleClick, playProgress, toggle]);

  // Progress arrives in steps, and the timing smooths them. At 0.25 the bar covers a quarter of
  // the width; it grows from the left because of `transformOrigin`.
  const playedStyle = useAnimatedStyle(() => ({ transform: [{ scaleX: withTiming(progress.get()) }] }));
  // The button is dark in all themes, so its icon is always light.
  const soundColor = activeEffectColor ?? (isLight ? primary200 : COLORS.secondary100);

  // The sound button is a sibling of the gesture area, not its child. Its taps therefore don't
  // toggle playback, and a screen reader can reach it apart from the large button. The view around
  // it has `box-none`, so touches beside the button fall through to the gesture area.
  return (
    <>
      <GestureDetector gesture={gesture} touchAction={LET_BROWSER_SCROLL}>
        <View
          accessible
          accessibilityRole="button"
          accessibilityLabel={paused ? texts.playVideo : texts.pauseVideo}
          accessibilityActions={[{ name: 'activate' }]}
          collapsable={false}
          style={StyleSheet.absoluteFill}
          onLayout={onLayout}
          onAccessibilityAction={toggle}
          {...pressByEnter(toggle)}
        >
          <AnimatedIconCover isShownProgress={playProgress} image={paused ? PlaySign : undefined} />
          {onDoubleClick && <AnimatedIconCover isShownProgress={heartProgress} image={HeartSign} />}
        </View>
      </GestureDetector>
      <View style={[styles.picture, getPictureEdges(box, picture), pointerEventsStyles['box-none']]}>
        <StyledTouchableOpacity
          accessibilityLabel={muted ? texts.soundOn : texts.soundOff}
          style={styles.sound}
          onPress={toggleMuted}
        >
          <SoundSign isMuted={muted} color={soundColor} />
        </StyledTouchableOpacity>
        <View style={[styles.bar, altBackground, pointerEventsStyles.none]}>
          <Animated.View style={[styles.played, primary400BG, playedStyle]} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute' },
  sound: { position: 'absolute', left: layoutPadding, bottom: layoutPadding },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2 },
  played: { flex: 1, transformOrigin: 'left' },
});
