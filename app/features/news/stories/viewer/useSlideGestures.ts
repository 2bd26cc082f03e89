import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { screenHeight, screenWidth } from '@/services/constants/layout';

import type { StoryProgress } from './useStoryProgress';

/** A shorter touch is a tap. */
const LONG_PRESS_MS = 500;
const halfScreenWidth = screenWidth / 2;

/** Any touch pauses the slide. A tap shows the next or previous slide, a long press hides the controls. */
export function useSlideGestures({
  isTouchedSharedValue,
  isFeedbackFocusedSharedValue,
  setNexSlide,
}: StoryProgress) {
  const interfaceOpacitySharedValue = useSharedValue(1);
  const isTouchIgnored = useSharedValue(false);

  const gesture = useMemo(() => {
    const longPress = Gesture.LongPress()
      .minDuration(LONG_PRESS_MS)
      .maxDistance(screenHeight)
      .shouldCancelWhenOutside(false)
      .onBegin(() => {
        // Check this when the touch begins: in browsers, the touch removes the focus from the comment field.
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
      .maxDuration(LONG_PRESS_MS)
      .onEnd(({ x }, isDone) => {
        if (isDone && !isTouchIgnored.get()) setNexSlide(x >= halfScreenWidth);
      });
    return Gesture.Simultaneous(longPress, tap);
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
