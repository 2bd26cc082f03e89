import type { FieldPath, FieldValues, UseFormSetError } from 'react-hook-form';

import { LS_LOGIN_FAILED } from '@/services/constants/protocol';
import { type ApiErrorBody, getErrorBody } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { getFailureText } from '@/services/errors/getFailureText';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { lookUp } from '@/services/utils/lookUp';

interface FlowMessage {
  id: number;
  text: string;
}

export interface FormError {
  /** A field of the form, or "root" for the form as a whole. */
  field: string;
  message: string;
}

/** The errors that the identity service has found field by field, in the app's own words where it has some. */
export function getFieldErrors(failure: unknown): FormError[] {
  const error = getErrorBody(failure)?.error;
  const fields = error && typeof error === 'object' ? error.flowErrors : undefined;
  const { byCode } = localizedStrings.auth.errors;
  return Object.entries((fields ?? {}) as Record<string, FlowMessage[]>).map(([field, messages]) => ({
    field,
    message: messages.map(({ id, text }) => lookUp(byCode, id) ?? text).join('\n'),
  }));
}

function getRootMessage({ code, error, message }: ApiErrorBody): string {
  const text = Array.isArray(message) ? message.join('\n') : (message ?? '');
  if (code === ErrorCodesEnum.LoginFailed && text === LS_LOGIN_FAILED) {
    return localizedStrings.auth.errors.byLabel.lsLoginFailed;
  }
  if (typeof error === 'object') return `${text} (${JSON.stringify(error)})`;
  return typeof error === 'string' ? `${text}. ${error}` : text;
}

/** What the sign-in form shows after a failure. */
export function getLoginFormErrors(failure: unknown): FormError[] {
  const fieldErrors = getFieldErrors(failure);
  if (fieldErrors.length > 0) return fieldErrors;
  const body = getErrorBody(failure);
  return [{ field: 'root', message: body ? getRootMessage(body) : getFailureText(failure) }];
}

/** Hands errors to a form. Those of fields that it lacks concern it as a whole: unseen, they would block it for good. */
export function showFormErrors<Values extends FieldValues>(
  errors: FormError[],
  values: Values,
  setError: UseFormSetError<Values>,
): void {
  errors.forEach(({ field, message }) =>
    setError(Object.hasOwn(values, field) ? (field as FieldPath<Values>) : 'root', { message }),
  );
}
