import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';

/** Props of `FormField` for the owner's name. */
export function useNameFields() {
  const { profile } = useLocale().translations;
  return {
    firstName: {
      hasStar: true,
      name: 'firstName',
      label: profile.name,
      autoComplete: 'given-name',
      rules: requiredValidationRule,
    },
    lastName: {
      hasStar: true,
      name: 'lastName',
      label: profile.lastName,
      autoComplete: 'family-name',
      rules: requiredValidationRule,
    },
    middleName: { name: 'middleName', label: profile.middleName, autoComplete: 'additional-name' },
  } as const;
}
