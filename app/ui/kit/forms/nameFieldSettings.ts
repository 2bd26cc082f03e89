/*
 * Settings for a required text field that capitalises each word.
 */
import { requiredValidationRule } from '@/services/constants/validationRules';

export const nameFieldSettings = {
  rules: requiredValidationRule,
  autoCapitalize: 'words',
  returnKeyType: 'next',
} as const;
