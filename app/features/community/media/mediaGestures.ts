import type { ComponentProps } from 'react';
import { Gesture, type GestureDetector } from 'react-native-gesture-handler';

/** A longer movement is a swipe to the next page. */
const TAP_DISTANCE = 16;

/**
 * `touchAction` for GestureDetector: its default blocks scrolling in browsers. The library's type lacks this value.
 */
export const LET_BROWSER_SCROLL = 'pan-x pan-y' as ComponentProps<typeof GestureDetector>['touchAction'];

/** Callbacks need the 'worklet' directive: the Babel plugin adds it only to chains that start with `Gesture`. */
export const createTap = (count: number) => Gesture.Tap().numberOfTaps(count).maxDistance(TAP_DISTANCE);
