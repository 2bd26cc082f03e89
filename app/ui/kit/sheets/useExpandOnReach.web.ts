import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

import { useSnapSheet } from './useSnapSheet';

/**
 * Opens the sheet when the mouse wheel or the Tab key is used to reach its hidden part. A closed sheet cannot get the
 * focus.
 */
export function useExpandOnReach(content: RefObject<View | null>, isClosed: boolean): void {
  const { expand } = useSnapSheet();

  useEffect(() => {
    const element = content.current as unknown as HTMLElement;
    // Includes the handle, which is a sibling of the content inside the element that the library moves.
    const body = element.closest<HTMLElement>('[style*="translateY"]') ?? element;
    body.toggleAttribute('inert', isClosed);

    const handleWheel = ({ deltaY }: WheelEvent) => {
      if (deltaY > 0) expand();
    };
    // A browser scrolls the sheet's container to show the focused element. Undo that and open the sheet instead.
    const handleScroll = ({ target }: Event) => {
      if (!(target instanceof HTMLElement) || target !== body.parentElement || target.scrollTop === 0) return;
      target.scrollTop = 0;
      if (!isClosed) expand();
    };
    // In a text field, the mouse selects text. The sheet's drag gesture would never receive its end.
    const handlePointerDown = (event: PointerEvent) => {
      if (event.pointerType === 'mouse' && (event.target as Element).matches('input, textarea'))
        event.stopPropagation();
    };
    element.addEventListener('pointerdown', handlePointerDown);
    element.addEventListener('wheel', handleWheel, { passive: true });
    document.addEventListener('scroll', handleScroll, true);
    return () => {
      element.removeEventListener('pointerdown', handlePointerDown);
      element.removeEventListener('wheel', handleWheel);
      document.removeEventListener('scroll', handleScroll, true);
    };
  }, [content, expand, isClosed]);
}
