/**
 * Turns off automatic capitals and corrections, which would alter a typed address.
 */
export const emailFieldSettings = {
  autoCapitalize: 'none',
  autoComplete: 'email',
  autoCorrect: false,
  keyboardType: 'email-address',
} as const;
