import { getFailureText, getSendingFailureTitle } from '@/services/errors/getFailureText';
import { LostAnswerError } from '@/services/errors/LostAnswerError';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';

/** Tells that a message was not sent, or that it may have arrived all the same. */
export function useMessageFailure() {
  const showFailure = useErrorModal();
  return (failure: unknown): void =>
    failure instanceof LostAnswerError
      ? showFailure(getSendingFailureTitle(failure), getFailureText(failure))
      : showFailure();
}
