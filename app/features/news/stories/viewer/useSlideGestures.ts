import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { screenHeight, screenWidth } from '@/services/constants/layout';

import type { StoryProgress } from './useStoryProgress';

/** A shorter touch is a tap, a longer one a hold. */
const HOLD_DURATION = 500;
const halfScreenWidth = screenWidth / 2;

/** Every touch of the slide pauses it; a tap steps through the story, a hold hides what lies over the slide. */
export function useSlideGestures({
  isTouchedSharedValue,
  isFeedbackFocusedSharedValue,
  setNexSlide,
}: StoryProgress) {
  const interfaceOpacitySharedValue = useSharedValue(1);
  const isTouchIgnored = useSharedValue(false);

  const gesture = useMemo(() => {
    const hold = Gesture.LongPress()
      .minDuration(HOLD_DURATION)
      .maxDistance(screenHeight)
      .shouldCancelWhenOutside(false)
      .onBegin(() => {
        // Settled at touch down: in a browser the touch itself takes the focus from the comment field.
        isTouchIgnored.set(isFeedbackFocusedSharedValue.get());
        isTouchedSharedValue.set(true);
      })
      .onStart(() => {
        if (!isTouchIgnored.get()) interfaceOpacitySharedValue.set(withTiming(0));
      })
      .onFinalize(() => {
        interfaceOpacitySharedValue.set(withTiming(1));
        isTouchedSharedValue.set(false);
      });
    const tap = Gesture.Tap()
      .maxDuration(HOLD_DURATION)
      .onEnd(({ x }, isDone) => {
        if (isDone && !isTouchIgnored.get()) setNexSlide(x >= halfScreenWidth);
      });
    return Gesture.Simultaneous(hold, tap);
  }, [
    interfaceOpacitySharedValue,
    isFeedbackFocusedSharedValue,
    isTouchIgnored,
    isTouchedSharedValue,
    setNexSlide,
  ]);

  const interfaceStyle = useAnimatedStyle(() => ({ opacity: interfaceOpacitySharedValue.get() }));
  return { gesture, interfaceStyle };
}

export type InterfaceStyle = ReturnType<typeof useSlideGestures>['interfaceStyle'];
