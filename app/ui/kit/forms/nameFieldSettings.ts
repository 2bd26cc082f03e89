import { requiredValidationRule } from '@/services/constants/validationRules';

/** A mandatory part of a person's name. */
export const nameFieldSettings = {
  rules: requiredValidationRule,
  autoCapitalize: 'words',
  returnKeyType: 'next',
} as const;
