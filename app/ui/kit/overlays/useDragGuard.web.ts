import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

const MAX_CLICK_MOVEMENT_PX = 10;

/** Prevents the click that a browser sends to a button at the end of a drag. */
export function useDragGuard(draggable: RefObject<View | null>): void {
  useEffect(() => {
    const element = draggable.current as unknown as HTMLElement | null;
    if (!element) return undefined;

    let start = { x: 0, y: 0 };
    const begin = (event: PointerEvent) => {
      start = { x: event.clientX, y: event.clientY };
    };
    const filter = (event: MouseEvent) => {
      const movement = Math.hypot(event.clientX - start.x, event.clientY - start.y);
      // Clicks by a key or a script have the detail 0 and no position.
      if (event.detail > 0 && movement > MAX_CLICK_MOVEMENT_PX) event.stopPropagation();
    };
    element.addEventListener('pointerdown', begin, true);
    element.addEventListener('click', filter, true);
    return () => {
      element.removeEventListener('pointerdown', begin, true);
      element.removeEventListener('click', filter, true);
    };
  }, [draggable]);
}
