import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** Refetches data whenever the user returns to the screen, but not when it first opens. */
export function useRefetchOnScreenFocus(refetch: () => unknown, shouldSkip = false): void {
  const latestRefetch = useRef(refetch);
  useEffect(() => {
    latestRefetch.current = refetch;
  });

  const isFirstRun = useRef(true);
  useFocusEffect(
    useCallback(() => {
      const hasJustLoaded = isFirstRun.current;
      isFirstRun.current = false;
      if (!hasJustLoaded && !shouldSkip) latestRefetch.current();
    }, [shouldSkip]),
  );
}
