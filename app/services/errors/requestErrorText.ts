import { localizedStrings } from '@/services/locale/localizedStrings';

import { getRefusalText } from './errorMessages';
import { isUnanswered } from './isUnanswered';
import { LostAnswerError } from './LostAnswerError';
import { Refusal } from './Refusal';

/**
 * What to tell the user of a failed request when the backend's own words do not matter, unless they are a
 * `Refusal`. Without a failure the request is one that the query cache holds back until there is a network.
 */
export function getRequestErrorText(failure?: unknown): string {
  if (failure instanceof Refusal) return failure.message;
  const { connection, request } = localizedStrings;
  if (failure instanceof LostAnswerError)
    return failure.canAsk ? connection.lostAnswer : connection.lostAnswerOfGuest;
  if (!failure || isUnanswered(failure)) return connection.notConnection;
  return `${request.error.title}\n${request.error.text}`;
}

/** Over such a text, where something was to be sent. */
export const getSendingFailureTitle = (failure: unknown): string =>
  localizedStrings.alerts[failure instanceof LostAnswerError ? 'requestUnclear' : 'requestFailed'];

/** What to tell the user of a failed request: the backend's own words, else what has gone wrong. */
export const getFailureText = (failure: unknown): string =>
  getRefusalText(failure) ?? getRequestErrorText(failure);
