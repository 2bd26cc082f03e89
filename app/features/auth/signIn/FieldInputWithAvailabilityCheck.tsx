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
  /** What the identity service is asked for. */
  mode?: 'phone' | 'username';
  /** Asked in place of the identity service. */
  getIsAvailable?: AvailabilityCheck;
  /** Run first: only what they accept is asked for. */
  rules?: FormRule;
  cannotUseError: string;
  /** Counts as free: the user's own phone or user name. */
  currentValue?: string;
}

const identityChecks: Record<'phone' | 'username', AvailabilityCheck> = {
  phone: async (phone) => (await IDPClientApi.getIsPhoneAvailable(phone)).data,
  username: async (username) => (await IDPClientApi.getIsUsernameAvailable(username)).data,
};

/** A field whose value nobody else may have, checked while the user types. Without `control` it joins the surrounding form. */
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
          const verdict = rules?.validate?.(value) ?? true;
          return verdict === true && value !== currentValue ? validate(value) : verdict;
        },
      }}
      component={(field) => {
        const isUnsettled = isChecking(field.value);
        // Until the answer comes the form keeps the error of the value before.
        const error = isUnsettled ? undefined : field.error;
        return (
          <InputBase
            {...field}
            error={error}
            icon={!error && isFree(field.value) ? IconEnum.Mark : undefined}
            iconColor={primary400}
            customIcon={isUnsettled && <ActivityIndicator size={24} colorVariant="primary400" />}
          />
        );
      }}
    />
  );
}
