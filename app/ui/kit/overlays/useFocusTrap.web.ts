import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

/**
 * Everything in the app that neither holds nor belongs to the dialog. Windows stand beside the app's root
 * and stay alive: a field in the dialog may open one. So do the toasts, which lie over it.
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

/** Keeps keyboard and screen reader inside an open dialog, closes it on Escape and gives the focus back. */
export function useFocusTrap(dialog: RefObject<View | null>, isOpen: boolean, onClose: () => void): void {
  const close = useEffectEvent(onClose);

  useEffect(() => {
    const element = dialog.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return undefined;

    const focusedBefore = document.activeElement;
    const surroundings = getSurroundings(element);
    const handleKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented) return;
      // In a window over the dialog the key closes that window alone.
      if (event.target !== document.body && !element.contains(event.target as Node)) return;
      event.preventDefault();
      close();
    };
    // A text field lets no key rise to the document.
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
