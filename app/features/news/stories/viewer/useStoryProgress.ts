import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { AppState } from 'react-native';
import {
  type FrameInfo,
  useAnimatedReaction,
  useDerivedValue,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { StoryPageResponse } from '@/api/content/storyRecords';
import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';

import {
  advance,
  getPositionAfterTap,
  getProgress,
  hasEnded,
  pause,
  type StoryPosition,
} from './storyTiming';

/** If the gap between two frames is longer, the app was not visible, so the rest is not counted. */
const MAX_FRAME_MS = 250;

interface Options {
  slides: StoryPageResponse[];
  startIndex: number;
  isReady: boolean;
  /** Called after the last slide, if the screen has the focus. */
  onFinish: () => void;
}

/**
 * The timer of a story, on the UI thread. Not `withTiming`, which ends at once with "Reduce motion". Each reason to
 * pause has its own flag, so that ending one does not end the others.
 */
export function useStoryProgress({ slides, startIndex, isReady, onFinish }: Options) {
  const isFocused = useIsFocused();
  const [isInFront, setIsInFront] = useState(AppState.currentState !== 'background');
  useAppRestoredFromBackground(
    () => setIsInFront(true),
    () => setIsInFront(false),
  );

  const durations = useMemo(() => slides.map(({ duration }) => duration ?? 0), [slides]);
  const position = useSharedValue<StoryPosition>({ index: startIndex, share: 0 });
  const isTouchedSharedValue = useSharedValue(false);
  const isFeedbackFocusedSharedValue = useSharedValue(false);

  const tick = useCallback(
    ({ timeSincePreviousFrame }: FrameInfo) => {
      'worklet';
      const elapsed = Math.min(timeSincePreviousFrame ?? 0, MAX_FRAME_MS);
      const isPaused = isTouchedSharedValue.get() || isFeedbackFocusedSharedValue.get();
      if (hasEnded(position.get())) return;
      position.set(isPaused ? pause(position.get(), durations) : advance(position.get(), elapsed, durations));
    },
    [durations, isFeedbackFocusedSharedValue, isTouchedSharedValue, position],
  );
  const clock = useFrameCallback(tick, false);
  useEffect(() => clock.setActive(isReady && isFocused && isInFront), [clock, isReady, isFocused, isInFront]);

  const [activeIndex, setActiveIndex] = useState(startIndex);
  const [isOver, setIsOver] = useState(false);
  useAnimatedReaction(
    () => position.get().index,
    (index, previous) => {
      if (index !== previous) scheduleOnRN(setActiveIndex, index);
    },
  );
  useAnimatedReaction(
    () => hasEnded(position.get()),
    (isEnded, previous) => {
      if (isEnded !== previous) scheduleOnRN(setIsOver, isEnded);
    },
  );

  const finish = useEffectEvent(() => isFocused && onFinish());
  useEffect(() => {
    if (isOver) finish();
  }, [isOver]);

  // Restart the slide when the user returns from another screen.
  useEffect(() => {
    if (isFocused) position.set(({ index }) => ({ index, share: 0 }));
  }, [isFocused, position]);

  const slideCount = slides.length;
  const setNexSlide = useCallback(
    (isForward: boolean) => {
      'worklet';
      position.set(getPositionAfterTap(position.get(), isForward, slideCount));
    },
    [position, slideCount],
  );

  return {
    // A refetched story can have fewer slides.
    activeIndex: Math.min(activeIndex, slideCount - 1),
    progressSharedValue: useDerivedValue(() => getProgress(position.get())),
    isTouchedSharedValue,
    isFeedbackFocusedSharedValue,
    setNexSlide,
  };
}

export type StoryProgress = ReturnType<typeof useStoryProgress>;
