import { requiredValidationRule } from '@/services/constants/validationRules';

/** For a required part of a person's name. */
export const nameFieldSettings = {
  rules: requiredValidationRule,
  autoCapitalize: 'words',
  returnKeyType: 'next',
} as const;
