import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

import { useSnapSheet } from './useSnapSheet';

/** Brings the hidden part of a sheet into sight for the wheel and the Tab key; a closed sheet has none. */
export function useBrowserReach(content: RefObject<View | null>, isClosed: boolean): void {
  const { expand } = useSnapSheet();

  useEffect(() => {
    const element = content.current as unknown as HTMLElement;
    // With the handle, which stands beside the content in the body that the library moves.
    const body = element.closest<HTMLElement>('[style*="translateY"]') ?? element;
    body.toggleAttribute('inert', isClosed);

    const handleWheel = ({ deltaY }: WheelEvent) => {
      if (deltaY > 0) expand();
    };
    // To show what gets the focus, a browser scrolls the box that cuts the sheet off.
    const handleScroll = ({ target }: Event) => {
      if (!(target instanceof HTMLElement) || target !== body.parentElement || target.scrollTop === 0) return;
      target.scrollTop = 0;
      if (!isClosed) expand();
    };
    // In a field the mouse selects text. A drag that began there would never hear of its end.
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
