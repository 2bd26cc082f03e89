import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, startTransition, useEffect, useState } from 'react';

/**
 * For content below the visible area: it is rendered later, in a transition, so that the first screen of the app
 * appears faster.
 */
export function RenderAfterFocus({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  const [isRendered, setIsRendered] = useState(false);

  useEffect(() => {
    if (isFocused) startTransition(() => setIsRendered(true));
  }, [isFocused]);

  return isRendered && children;
}
