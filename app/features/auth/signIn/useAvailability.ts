import { isHttpClientError } from '@/services/errors/apiErrorBody';
import { getFailureText } from '@/services/errors/getFailureText';
import { isRefusal } from '@/services/errors/isRefusal';
import { useLatestCheck } from '@/services/query/useLatestCheck';

/** True: nobody has the value yet. A text says why it cannot be had; anything else that it is taken. */
export type AvailabilityCheck = (value: string) => Promise<unknown>;

/** Asks whether a value is free, as a rule of a form's field. */
export function useAvailability(check: AvailabilityCheck, takenError: string) {
  const { getOutcome, getState } = useLatestCheck(check);

  const validate = async (value: string): Promise<true | string> => {
    // A form runs all its rules at every change of any field.
    const outcome = await getOutcome(value);
    if (outcome.status === 'failed') {
      const { failure } = outcome;
      // A service that is down has not said that somebody has the value.
      return isHttpClientError(failure) && !isRefusal(failure) ? getFailureText(failure) : takenError;
    }
    const { answer } = outcome;
    return answer === true || (typeof answer === 'string' && answer) || takenError;
  };

  return {
    validate,
    isChecking: (value: string) => getState(value)?.status === 'checking',
    isFree: (value: string) => {
      const state = getState(value);
      return state?.status === 'answered' && state.answer === true;
    },
  };
}
