import { isHttpClientError } from '@/services/errors/apiErrorBody';
import { getFailureText } from '@/services/errors/getFailureText';
import { isRefusal } from '@/services/errors/isRefusal';
import { useLatestCheck } from '@/services/query/useLatestCheck';

/** Resolves to true if the value is free, or to a text with the reason. Anything else means that it is taken. */
export type AvailabilityCheck = (value: string) => Promise<unknown>;

/** `validate` is a rule for react-hook-form that checks whether a value is free. */
export function useAvailability(check: AvailabilityCheck, takenError: string) {
  const { getOutcome, getState } = useLatestCheck(check);

  const validate = async (value: string): Promise<true | string> => {
    // `getOutcome` reuses the result, because a form runs all rules when any field changes.
    const outcome = await getOutcome(value);
    if (outcome.status === 'failed') {
      const { failure } = outcome;
      // After a network or server error, it is unknown whether the value is taken.
      return isHttpClientError(failure) && !isRefusal(failure) ? getFailureText(failure) : takenError;
    }
    const { result } = outcome;
    return result === true || (typeof result === 'string' && result) || takenError;
  };

  return {
    validate,
    isChecking: (value: string) => getState(value)?.status === 'checking',
    isFree: (value: string) => {
      const state = getState(value);
      return state?.status === 'checked' && state.result === true;
    },
  };
}
