import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';

/** Enters the PIN by a physical keyboard. */
export function useDigitKeys(addDigit: (digit: string) => void, deleteDigit: () => void): void {
  // Another screen with a PIN keyboard may cover this one.
  const isFocused = useIsFocused();

  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.repeat || event.ctrlKey || event.metaKey || event.altKey) return;
    if (/^\d$/.test(event.key)) addDigit(event.key);
    if (event.key === 'Backspace') deleteDigit();
  });

  // Not `useEffect`: keys pressed right after the first paint would be lost.
  useLayoutEffect(() => {
    if (!isFocused) return undefined;
    const listen = (event: KeyboardEvent) => handleKey(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, [isFocused]);
}
