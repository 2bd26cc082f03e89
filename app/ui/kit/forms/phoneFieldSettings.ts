/*
 * Settings for a phone field: the validation rule gets the digit count that belongs to the mask,
 * country digit included.
 */
import { phoneValidationRule } from '@/services/constants/validationRules';
import { getAutoCompleteProps } from '@/services/utils/inputs';

import { PHONE_DIGITS, PHONE_MASK } from './formats/phoneMask';

export const phoneFieldSettings = {
  rules: phoneValidationRule(PHONE_DIGITS),
  mask: PHONE_MASK,
  keyboardType: 'phone-pad',
  ...getAutoCompleteProps('tel', 'telephoneNumber'),
  returnKeyType: 'next',
  testID: 'PHONE_INPUT',
} as const;
