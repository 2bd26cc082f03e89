import { getErrorBody, isHttpClientError } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { extractIdpError } from '@/services/errors/extractIdpError';
import { getFailureText } from '@/services/errors/getFailureText';
import { localizedStrings } from '@/services/locale/localizedStrings';

/** The user has edited fields whose stored values have not loaded. */
export class UnloadedRecordError extends Error {
  constructor() {
    super('Not saved: the stored record has not loaded');
  }
}

export const getResponseBody = (failure: unknown): unknown =>
  isHttpClientError(failure) ? failure.response?.data : undefined;

/** The form field and the message for a failed save. */
export function getPersonalSaveError(failure: unknown): [field: 'username' | 'root', { message: string }] {
  const { auth, errorBoundary, profile } = localizedStrings;
  const general = (message: string): ['root', { message: string }] => ['root', { message }];
  if (failure instanceof UnloadedRecordError) return general(profile.partlySaved);

  const body = getResponseBody(failure);
  if (!body) return general(getFailureText(failure));

  const code = getErrorBody(failure)?.code;
  const texts = auth.errors.byLabel;
  if (code === ErrorCodesEnum.AlreadyExists) return ['username', { message: texts.usernameNotAvailable }];
  if (code === ErrorCodesEnum.ProfileChangeFailed) return general(texts.profileChangeFailed);
  const reason = extractIdpError(body);
  return general(
    getServiceMessage(failure) ?? (reason ? `${errorBoundary.title} (${reason})` : errorBoundary.title),
  );
}
