import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';

/** In the browser a PIN can be typed, too. */
export function useDigitKeys(addDigit: (digit: string) => void, deleteDigit: () => void): void {
  // Another screen with a PIN pad may lie over this one.
  const isFocused = useIsFocused();

  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.repeat || event.ctrlKey || event.metaKey || event.altKey) return;
    if (/^\d$/.test(event.key)) addDigit(event.key);
    if (event.key === 'Backspace') deleteDigit();
  });

  // Before the pad is seen: keys go ahead of ordinary effects.
  useLayoutEffect(() => {
    if (!isFocused) return undefined;
    const listen = (event: KeyboardEvent) => handleKey(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, [isFocused]);
}
