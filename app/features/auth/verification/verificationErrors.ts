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

/** Seconds until the service sends the next code (one per minute), or 0 after another error. */
export function getSecondsToWait(failure: unknown): number {
  const body = getErrorBody(failure);
  return body?.code === ErrorCodesEnum.TooManyRequests ? Number(body.error) || 0 : 0;
}

/** Why no code was sent: the full message for a toast, and only the reason for the line below the field. */
export function explainSending(failure: unknown): { toast: string; line: string } {
  const { auth, errorBoundary, formatString } = localizedStrings;
  const { error: introduction, tooManyRequests } = auth.recoverAccess;
  const same = (text: string) => ({ toast: text, line: text });
  if (hasNoResponse(failure)) return same(getFailureText(failure));

  const seconds = getSecondsToWait(failure);
  // No line, because the resend button shows a countdown.
  if (seconds) return { toast: formatString(tooManyRequests, formatSeconds(seconds)), line: '' };
  const reason = extractIdpError(getErrorBody(failure));
  if (reason) return { toast: `${introduction}: ${reason}`, line: reason };
  return { toast: introduction, line: isHttpClientError(failure) ? introduction : errorBoundary.title };
}

/** Why the code was rejected, or why the sign-in after it has failed. */
export function explainRefusal(failure: unknown): string {
  const body = getErrorBody(failure);
  if (!body) return getFailureText(failure);
  return getFieldErrors(failure)[0]?.message ?? (extractIdpError(body) || JSON.stringify(body));
}
