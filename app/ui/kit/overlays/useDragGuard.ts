import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On the phone a gesture that begins to drag takes the touch away from the button under it. */
export function useDragGuard(_draggable: RefObject<View | null>): void {}
