import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Only needed in the browser: on the phone, a drag gesture cancels the touch of the button below it. */
export function useDragGuard(_draggable: RefObject<View | null>): void {}
