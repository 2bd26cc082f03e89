import { isUnanswered } from '@/services/errors/isUnanswered';
import { useLocale } from '@/services/locale/useLocale';
import { useNewestAnswer } from '@/services/query/useNewestAnswer';

/** True: nobody has the value yet. A text says why it cannot be had; anything else that it is taken. */
export type AvailabilityCheck = (value: string) => Promise<unknown>;

/** Asks whether a value is free, as a rule of a form's field. */
export function useAvailability(check: AvailabilityCheck, takenError: string) {
  const { connection } = useLocale().translations;
  const { answerTo, stateOf } = useNewestAnswer(check);

  const validate = async (value: string): Promise<true | string> => {
    // A form runs all its rules at every change of any field.
    const outcome = await answerTo(value);
    if (outcome.status === 'failed')
      return isUnanswered(outcome.failure) ? connection.notConnection : takenError;
    const { answer } = outcome;
    return answer === true || (typeof answer === 'string' && answer) || takenError;
  };

  return {
    validate,
    isChecking: (value: string) => stateOf(value)?.status === 'checking',
    isFree: (value: string) => {
      const state = stateOf(value);
      return state?.status === 'answered' && state.answer === true;
    },
  };
}
