import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';

const MINUTE = 60_000;

/** The present, for telling how old `date` is: it moves on twice while the date is fresh, and on each return. */
export function useDynamicNowDate(date: Date | undefined) {
  const [now, setNow] = useState(() => new Date());
  const resetNow = useCallback(() => setNow(new Date()), []);
  const age = date && now.getTime() - date.getTime();

  useRefetchOnScreenFocus(resetNow);
  useFocusEffect(
    useCallback(() => {
      if (age === undefined || age >= 10 * MINUTE) return undefined;
      const timer = setTimeout(resetNow, (age < MINUTE ? 2 : 10) * MINUTE);
      return () => clearTimeout(timer);
    }, [age, resetNow]),
  );

  return { now, resetNow };
}
