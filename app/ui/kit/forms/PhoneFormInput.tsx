/*
 * Binds a masked phone input to a form field and copies the signed-in user's number into it. The
 * number enters the form through `useUserField` and `setValue`, and the mask formats it for
 * display: 79123456789 appears as +7 (912) 345-67-89. `control` and `setValue` must come from the
 * same form.
 */
import type { FieldPath, FieldValues } from 'react-hook-form';

import { useAuth } from '@/services/auth/useAuth';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';

import { PHONE_MASK } from './formats/phoneMask';
import { FormField } from './FormField';
import type { UserFieldProps } from './NameInput';
import { useUserField } from './useUserField';

/** The required mobile phone number. Prefilled with that of the signed-in user. */
export function PhoneFormInput<Values extends FieldValues>({
  control,
  setValue,
  name = 'phone' as FieldPath<Values>,
}: UserFieldProps<Values>) {
  const { translations } = useLocale();
  useUserField(setValue, name, useAuth().userData?.ext.phone);

  return (
    <FormField
      showsError={false}
      control={control}
      name={name}
      rules={requiredValidationRule}
      label={translations.profile.phone}
      mask={PHONE_MASK}
      keyboardType="phone-pad"
      autoComplete="tel"
      testID="PHONE_INPUT"
    />
  );
}
