import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, startTransition, useEffect, useState } from 'react';

/**
 * Renders its children after the screen has got the focus. Use it for content below the visible area, so that
 * the first screen of the app appears faster. The transition keeps the app responsive.
 */
export function RenderAfterFocus({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  const [isRendered, setIsRendered] = useState(false);

  useEffect(() => {
    if (isFocused) startTransition(() => setIsRendered(true));
  }, [isFocused]);

  return isRendered && children;
}
