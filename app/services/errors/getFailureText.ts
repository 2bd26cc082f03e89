import { localizedStrings } from '@/services/locale/localizedStrings';

import { getServiceMessage } from './extractErrorMessage';
import { hasNoResponse } from './hasNoResponse';
import { Refusal } from './Refusal';
import { UnconfirmedRequestError } from './UnconfirmedRequestError';

/** "Sorry, something went wrong": for failures whose details do not help the user. */
export function getGeneralFailureText(): string {
  const { title, text } = localizedStrings.request.error;
  return `${title}\n${text}`;
}

/**
 * The message for the user about a failed request. `failure` is undefined while a request is paused offline.
 * `responseText` is used for error responses, by default the service's own message.
 */
export function getFailureText(
  failure?: unknown,
  responseText = getServiceMessage(failure) ?? getGeneralFailureText(),
): string {
  const { connection } = localizedStrings;
  if (failure instanceof Refusal) return failure.message;
  if (failure instanceof UnconfirmedRequestError) return connection.unconfirmed;
  return !failure || hasNoResponse(failure) ? connection.notConnection : responseText;
}
