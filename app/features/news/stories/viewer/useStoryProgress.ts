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

import { advance, freeze, getProgress, getTappedPlace, hasEnded, type StoryPlace } from './storyTiming';

/** Nobody has looked at the slide during a longer gap between two frames. */
const LONGEST_FRAME = 250;

interface Options {
  slides: StoryPageResponse[];
  startIndex: number;
  isReady: boolean;
  /** The last slide has run out while the screen was in front. */
  onFinish: () => void;
}

/**
 * The clock of a story, on the rendering thread. It counts frames and is no timed animation, which reduced
 * motion would end at once. Every reason to pause has a flag of its own, so the end of one leaves the others in force.
 */
export function useStoryProgress({ slides, startIndex, isReady, onFinish }: Options) {
  const isFocused = useIsFocused();
  const [isInFront, setIsInFront] = useState(AppState.currentState !== 'background');
  useAppRestoredFromBackground(
    () => setIsInFront(true),
    () => setIsInFront(false),
  );

  const durations = useMemo(() => slides.map(({ duration }) => duration ?? 0), [slides]);
  const place = useSharedValue<StoryPlace>({ index: startIndex, share: 0 });
  const isTouchedSharedValue = useSharedValue(false);
  const isFeedbackFocusedSharedValue = useSharedValue(false);

  const tick = useCallback(
    ({ timeSincePreviousFrame }: FrameInfo) => {
      'worklet';
      const elapsed = Math.min(timeSincePreviousFrame ?? 0, LONGEST_FRAME);
      const isPaused = isTouchedSharedValue.get() || isFeedbackFocusedSharedValue.get();
      if (hasEnded(place.get())) return;
      place.set(isPaused ? freeze(place.get(), durations) : advance(place.get(), elapsed, durations));
    },
    [durations, isFeedbackFocusedSharedValue, isTouchedSharedValue, place],
  );
  const clock = useFrameCallback(tick, false);
  useEffect(() => clock.setActive(isReady && isFocused && isInFront), [clock, isReady, isFocused, isInFront]);

  const [activeIndex, setActiveIndex] = useState(startIndex);
  const [isOver, setIsOver] = useState(false);
  useAnimatedReaction(
    () => place.get().index,
    (index, previous) => {
      if (index !== previous) scheduleOnRN(setActiveIndex, index);
    },
  );
  useAnimatedReaction(
    () => hasEnded(place.get()),
    (isEnded, previous) => {
      if (isEnded !== previous) scheduleOnRN(setIsOver, isEnded);
    },
  );

  const finish = useEffectEvent(() => isFocused && onFinish());
  useEffect(() => {
    if (isOver) finish();
  }, [isOver]);

  // Whoever comes back from another screen sees the slide from its beginning.
  useEffect(() => {
    if (isFocused) place.set(({ index }) => ({ index, share: 0 }));
  }, [isFocused, place]);

  const slideCount = slides.length;
  const setNexSlide = useCallback(
    (isForward: boolean) => {
      'worklet';
      place.set(getTappedPlace(place.get(), isForward, slideCount));
    },
    [place, slideCount],
  );

  return {
    // A story that is fetched again may have become shorter.
    activeIndex: Math.min(activeIndex, slideCount - 1),
    progressSharedValue: useDerivedValue(() => getProgress(place.get())),
    isTouchedSharedValue,
    isFeedbackFocusedSharedValue,
    setNexSlide,
  };
}

export type StoryProgress = ReturnType<typeof useStoryProgress>;
