import type { ComponentProps } from 'react';
import { Gesture, type GestureDetector } from 'react-native-gesture-handler';

/** A finger or a mouse that has gone further is turning the page. */
const TAP_DISTANCE = 16;

/** Without it a detector keeps a browser from scrolling. The library's type lacks the pair. */
export const LET_BROWSER_SCROLL = 'pan-x pan-y' as ComponentProps<typeof GestureDetector>['touchAction'];

/** Its callbacks must say 'worklet' themselves: the compiler knows only chains that begin with `Gesture`. */
export const createTap = (count: number) => Gesture.Tap().numberOfTaps(count).maxDistance(TAP_DISTANCE);
