import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { useAppRestoredFromBackground } from './useAppRestoredFromBackground';

const LONG_ABSENCE_MS = 60_000;

/**
 * For data that must not be shown once it may be wrong, like whether a car is locked. When the user returns to the
 * app after more than a minute, the data is unknown until it has been read again.
 */
export function useResetAfterAbsence(queryKeys: readonly QueryKey[]): void {
  const client = useQueryClient();
  const leftAt = useRef(Infinity);

  useAppRestoredFromBackground(
    () => {
      if (Date.now() - leftAt.current < LONG_ABSENCE_MS) return;
      queryKeys.forEach((queryKey) => void client.resetQueries({ queryKey }));
    },
    () => {
      leftAt.current = Date.now();
    },
  );
}
