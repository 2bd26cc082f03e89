import { useState } from 'react';

import { isUnanswered } from '@/services/errors/isUnanswered';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';

/** True: nobody has the value yet. A text says why it cannot be had; anything else that it is taken. */
export type AvailabilityCheck = (value: string) => Promise<unknown>;

/**
 * Asks whether a value is free, as a rule of a form's field. Answers may overtake each other: only the one to
 * the newest value decides what the field shows.
 */
export function useAvailability(check: AvailabilityCheck, takenError: string) {
  const { connection } = useLocale().translations;
  const [newest, setNewest] = useState<{ value: string; isFree?: boolean }>();

  const validate = async (value: string): Promise<true | string> => {
    const settle = (isFree: boolean) =>
      setNewest((current) => (current?.value === value ? { value, isFree } : current));
    setNewest({ value });
    try {
      const answer = await check(value);
      settle(answer === true);
      return answer === true || (typeof answer === 'string' && answer) || takenError;
    } catch (failure) {
      aLogger.debugError(failure);
      settle(false);
      return isUnanswered(failure) ? connection.notConnection : takenError;
    }
  };

  return {
    validate,
    isChecking: (value: string) => newest?.value === value && newest.isFree === undefined,
    isFree: (value: string) => newest?.value === value && newest.isFree === true,
  };
}
