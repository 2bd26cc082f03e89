import { getFieldErrors } from '@/services/auth/signIn/loginErrors';
import { getErrorBody, isHttpClientError } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { extractIdpError } from '@/services/errors/extractIdpError';
import { getFailureText } from '@/services/errors/getFailureText';
import { hasNoResponse } from '@/services/errors/hasNoResponse';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { pluralize } from '@/ui/text/pluralize';

/** "45 seconds" */
export const formatSeconds = (seconds: number): string =>
  pluralize(seconds, localizedStrings.auth.recoverAccess.secForms, true);

/** The service sends one code a minute: seconds until the next one, 0 when it refused for another reason. */
export function getSecondsToWait(failure: unknown): number {
  const body = getErrorBody(failure);
  return body?.code === ErrorCodesEnum.TooManyRequests ? Number(body.error) || 0 : 0;
}

/** Why no code could be sent: in full for a toast, and the reason alone for the line under the code. */
export function explainSending(failure: unknown): { toast: string; line: string } {
  const { auth, errorBoundary, formatString } = localizedStrings;
  const { error: introduction, tooManyRequests } = auth.recoverAccess;
  const same = (text: string) => ({ toast: text, line: text });
  if (hasNoResponse(failure)) return same(getFailureText(failure));

  const seconds = getSecondsToWait(failure);
  // No line: the button below the code counts down.
  if (seconds) return { toast: formatString(tooManyRequests, formatSeconds(seconds)), line: '' };
  const reason = extractIdpError(getErrorBody(failure));
  if (reason) return { toast: `${introduction}: ${reason}`, line: reason };
  return { toast: introduction, line: isHttpClientError(failure) ? introduction : errorBoundary.title };
}

/** Why a code was refused, or why the sign-in after it has failed. */
export function explainRefusal(failure: unknown): string {
  const body = getErrorBody(failure);
  if (!body) return getFailureText(failure);
  return getFieldErrors(failure)[0]?.message ?? (extractIdpError(body) || JSON.stringify(body));
}
