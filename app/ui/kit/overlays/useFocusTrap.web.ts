import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

/**
 * All elements of the app that neither contain the dialog nor are inside it. Excluded are windows next to the app's
 * root, which a field in the dialog may open, and the toasts above the dialog.
 */
function getSurroundings(dialog: HTMLElement): HTMLElement[] {
  const surroundings: HTMLElement[] = [];
  for (let inside: HTMLElement = dialog; inside.parentElement; inside = inside.parentElement) {
    if (inside.parentElement === document.body) break;
    for (const sibling of inside.parentElement.children) {
      if (sibling === inside || !(sibling instanceof HTMLElement) || sibling.inert || sibling.ariaLive)
        continue;
      surroundings.push(sibling);
    }
  }
  return surroundings;
}

/**
 * Keeps the keyboard focus and screen readers inside an open dialog, closes it on Escape and then restores the focus.
 */
export function useFocusTrap(dialog: RefObject<View | null>, isOpen: boolean, onClose: () => void): void {
  const close = useEffectEvent(onClose);

  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return undefined;

    const focusedBefore = document.activeElement;
    const surroundings = getSurroundings(element);
    const handleKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented) return;
      // Escape in a window above the dialog closes only that window.
      if (event.target !== document.body && !element.contains(event.target as Node)) return;
      event.preventDefault();
      close();
    };
    // Text fields stop the propagation of key events, so these are handled in the capture phase.
    const handleFieldKey = (event: KeyboardEvent) => {
      if ((event.target as Element).matches('input, textarea')) handleKey(event);
    };

    element.focus({ preventScroll: true });
    for (const outside of surroundings) outside.inert = true;
    document.addEventListener('keydown', handleKey);
    document.addEventListener('keydown', handleFieldKey, true);
    return () => {
      document.removeEventListener('keydown', handleFieldKey, true);
      document.removeEventListener('keydown', handleKey);
      for (const outside of surroundings) outside.inert = false;
      if (focusedBefore instanceof HTMLElement) focusedBefore.focus({ preventScroll: true });
    };
  }, [dialog, isOpen]);
}
