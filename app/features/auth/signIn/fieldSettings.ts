import { PHONE_MASK } from '@/ui/kit/forms/phoneMask';

/** What the phone fields of the account's forms have in common. */
export const phoneFieldSettings = {
  mask: PHONE_MASK,
  keyboardType: 'phone-pad',
  returnKeyType: 'next',
  testID: 'PHONE_INPUT',
} as const;

/** With the mask's country digit. */
export const PHONE_DIGITS = 11;

export const passwordFieldSettings = { type: 'password', maxLength: 20 } as const;
