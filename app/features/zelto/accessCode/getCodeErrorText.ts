import { getErrorBody, isHttpClientError } from '@/services/errors/apiErrorBody';
import { getFailureText } from '@/services/errors/getFailureText';
import { hasNoResponse } from '@/services/errors/hasNoResponse';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { lookUpText } from '@/services/locale/lookUpText';

/** The text under the code field: the meaning of the platform's code (the `cause` of the error), then the details. */
export function getCodeErrorText(failure: unknown): string {
  const { errorBoundary, telematics } = localizedStrings;
  if (hasNoResponse(failure)) return getFailureText(failure);

  const { cause, message } = failure instanceof Error ? failure : new Error();
  const meaning = lookUpText(telematics.messageCodes, cause) || errorBoundary.title;
  const details = isHttpClientError(failure) ? JSON.stringify(getErrorBody(failure)) : message;
  return details ? `${meaning}\n${details}` : meaning;
}
