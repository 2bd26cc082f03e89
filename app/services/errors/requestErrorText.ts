import { localizedStrings } from '@/services/locale/localizedStrings';

import { getServiceMessage } from './errorMessages';
import { isUnanswered } from './isUnanswered';
import { LostAnswerError } from './LostAnswerError';
import { Refusal } from './Refusal';

/**
 * What to tell the user of a failed request. Without a failure, the request waits for the network. `answered` is for a
 * request that the service has answered, by default in the service's own words.
 */
export function getFailureText(failure?: unknown, answered = getServiceMessage(failure)): string {
  const { connection, request } = localizedStrings;
  if (failure instanceof Refusal) return failure.message;
  if (failure instanceof LostAnswerError)
    return failure.canAsk ? connection.lostAnswer : connection.lostAnswerOfGuest;
  if (!failure || isUnanswered(failure)) return connection.notConnection;
  return answered || `${request.error.title}\n${request.error.text}`;
}

/** Over such a text, where something was to be sent. */
export const getSendingFailureTitle = (failure: unknown): string =>
  localizedStrings.alerts[failure instanceof LostAnswerError ? 'requestUnclear' : 'requestFailed'];
