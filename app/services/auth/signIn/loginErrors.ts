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
  /** Name of a form field, or "root". */
  field: string;
  message: string;
}

/** Field errors of the identity service, translated if the app knows their code. */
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

export function getLoginFormErrors(failure: unknown): FormError[] {
  const fieldErrors = getFieldErrors(failure);
  if (fieldErrors.length > 0) return fieldErrors;
  const body = getErrorBody(failure);
  return [{ field: 'root', message: body ? getRootMessage(body) : getFailureText(failure) }];
}

/** Errors of fields that the form does not have become root errors: invisible errors would block the form for good. */
export function showFormErrors<Values extends FieldValues>(
  errors: FormError[],
  values: Values,
  setError: UseFormSetError<Values>,
): void {
  errors.forEach(({ field, message }) =>
    setError(Object.hasOwn(values, field) ? (field as FieldPath<Values>) : 'root', { message }),
  );
}
