import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

const MOST_MOVEMENT_OF_A_PRESS = 10;

/** Keeps the browser from pressing a button by which its surroundings have been dragged. */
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
      // Presses of a key or by a script have no detail and no position.
      if (event.detail > 0 && movement > MOST_MOVEMENT_OF_A_PRESS) event.stopPropagation();
    };
    element.addEventListener('pointerdown', begin, true);
    element.addEventListener('click', filter, true);
    return () => {
      element.removeEventListener('pointerdown', begin, true);
      element.removeEventListener('click', filter, true);
    };
  }, [draggable]);
}
