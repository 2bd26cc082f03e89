import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';

const MINUTE_MS = 60_000;

/**
 * The current time, for texts like "5 minutes ago". Updated when the user returns to the screen, and by a timer while
 * `date` is less than ten minutes old.
 */
export function useDynamicNowDate(date: Date | undefined) {
  const [now, setNow] = useState(() => new Date());
  const resetNow = useCallback(() => setNow(new Date()), []);
  const age = date && now.getTime() - date.getTime();

  useRefetchOnScreenFocus(resetNow);
  useFocusEffect(
    useCallback(() => {
      if (age === undefined || age >= 10 * MINUTE_MS) return undefined;
      const timer = setTimeout(resetNow, (age < MINUTE_MS ? 2 : 10) * MINUTE_MS);
      return () => clearTimeout(timer);
    }, [age, resetNow]),
  );

  return { now, resetNow };
}
