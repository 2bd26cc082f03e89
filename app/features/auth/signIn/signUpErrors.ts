import { type FormError, getFieldErrors } from '@/services/auth/signIn/loginErrors';
import { getErrorBody } from '@/services/errors/apiErrorBody';
import { ErrorCodesEnum } from '@/services/errors/ErrorCodesEnum';
import { getFailureText } from '@/services/errors/getFailureText';
import { localizedStrings } from '@/services/locale/localizedStrings';

export function getSignUpErrors(failure: unknown): FormError[] {
  const fieldErrors = getFieldErrors(failure);
  if (fieldErrors.length > 0) return fieldErrors;

  const { code, error } = getErrorBody(failure) ?? {};
  if (code !== ErrorCodesEnum.AlreadyExists) return [{ field: 'root', message: getFailureText(failure) }];

  const { auth, profile } = localizedStrings;
  const { alreadyExistsCommon, usernameNotAvailable } = auth.errors.byLabel;
  if (error === 'phone') return [{ field: 'phone', message: profile.phoneChange.cannotUsePhone }];
  if (error === 'username') return [{ field: 'username', message: usernameNotAvailable }];
  return [{ field: 'root', message: alreadyExistsCommon }];
}
