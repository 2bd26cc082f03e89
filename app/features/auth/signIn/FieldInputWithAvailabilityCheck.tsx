import type { FieldPath, FieldValues } from 'react-hook-form';

import { IDPClientApi } from '@/services/auth/identity/IDPClientApi';
import type { FormRule } from '@/services/constants/validationRules';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { FormField, type FormFieldProps } from '@/ui/kit/forms/FormField';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { type AvailabilityCheck, useAvailability } from './useAvailability';

type FieldSettings<Values extends FieldValues> = Omit<
  FormFieldProps<Values, FieldPath<Values>>,
  'name' | 'rules' | 'component' | 'error'
>;

interface FieldInputWithAvailabilityCheckProps<Values extends FieldValues> extends FieldSettings<Values> {
  fieldName: FieldPath<Values>;
  /** The kind of value that the identity service checks. */
  mode?: 'phone' | 'username';
  /** Replaces the check by the identity service. */
  getIsAvailable?: AvailabilityCheck;
  /** Checked first: no request is sent for invalid values. */
  rules?: FormRule;
  cannotUseError: string;
  /** The user's own phone or user name, which is always valid. */
  currentValue?: string;
}

const identityChecks: Record<'phone' | 'username', AvailabilityCheck> = {
  phone: async (phone) => (await IDPClientApi.getIsPhoneAvailable(phone)).data,
  username: async (username) => (await IDPClientApi.getIsUsernameAvailable(username)).data,
};

/** A field for a unique value, checked while the user types. Without `control`, it uses the form context. */
export function FieldInputWithAvailabilityCheck<Values extends FieldValues>({
  fieldName,
  mode = 'username',
  getIsAvailable = identityChecks[mode],
  rules,
  cannotUseError,
  currentValue,
  ...settings
}: FieldInputWithAvailabilityCheckProps<Values>) {
  const { primary400 } = useAppTheme();
  const { validate, isChecking, isFree } = useAvailability(getIsAvailable, cannotUseError);

  return (
    <FormField
      {...settings}
      name={fieldName}
      rules={{
        ...rules,
        validate: (value: string) => {
          const result = rules?.validate?.(value) ?? true;
          return result === true && value !== currentValue ? validate(value) : result;
        },
      }}
      component={(field) => {
        const isPending = isChecking(field.value);
        // Until the response arrives, the form keeps the error of the previous value.
        const error = isPending ? undefined : field.error;
        return (
          <InputBase
            {...field}
            error={error}
            icon={!error && isFree(field.value) ? IconEnum.Mark : undefined}
            iconColor={primary400}
            customIcon={isPending && <ActivityIndicator size={24} colorVariant="primary400" />}
          />
        );
      }}
    />
  );
}
