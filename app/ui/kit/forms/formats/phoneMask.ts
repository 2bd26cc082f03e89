/** For `Input`: how phone numbers are typed and shown. */
export const PHONE_MASK = '+7 (999) 999-99-99';

/** With the mask's country digit. */
export const PHONE_DIGITS = 11;
