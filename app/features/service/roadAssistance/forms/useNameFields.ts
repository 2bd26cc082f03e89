import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';

/** What both forms ask about the owner's name, to be spread into a `FormField`. */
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
