/*
 * Binds a masked text input to a form field and copies the signed-in user's first name into it.
 * The name goes from `useAuth` through `useUserField` and `setValue` into the form, while
 * `FormField` connects the input through `control`, so both props must come from the same form.
 */
import type { Control, FieldPath, FieldValues, UseFormSetValue } from 'react-hook-form';

import { useAuth } from '@/services/auth/useAuth';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';

import { FormField } from './FormField';
import { Input } from './Input';
import { useUserField } from './useUserField';

const MAX_LENGTH = 25;
/**
 * One `A` for each allowed character, so the mask also limits the length: a 26th letter has no
 * place.
 */
const nameMask = 'A'.repeat(MAX_LENGTH);
/**
 * The ranges of Russian letters do not include `Ё` and `ё`, so these are listed separately.
 */
const nameOptions = { translation: { A: /[A-Za-zА-Яа-яЁё]/ } };

export interface UserFieldProps<Values extends FieldValues> {
  control: Control<Values>;
  setValue: UseFormSetValue<Values>;
  name?: FieldPath<Values>;
}

/** The required first name, which may only contain letters. Prefilled with that of the signed-in user. */
export function NameInput<Values extends FieldValues>({
  control,
  setValue,
  name = 'name' as FieldPath<Values>,
}: UserFieldProps<Values>) {
  const { translations } = useLocale();
  useUserField(setValue, name, useAuth().userData?.ext.first_name);

  return (
    <FormField
      showsError={false}
      control={control}
      name={name}
      rules={requiredValidationRule}
      label={translations.profile.name}
      mask={nameMask}
      keyboardType="default"
      autoComplete="given-name"
      testID="NAME_INPUT"
      renderControl={(field) => <Input {...field} options={nameOptions} />}
    />
  );
}
