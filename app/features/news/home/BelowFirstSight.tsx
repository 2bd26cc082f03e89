import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, startTransition, useEffect, useState } from 'react';

/**
 * For what lies below the screen's edge when a page opens. It is drawn once the page is in front, in steps
 * that leave room for touches, so that the app's first screen does not wait for it.
 */
export function BelowFirstSight({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  const [isDue, setIsDue] = useState(false);

  useEffect(() => {
    if (isFocused) startTransition(() => setIsDue(true));
  }, [isFocused]);

  return isDue && children;
}
