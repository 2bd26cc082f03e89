/** For `Input`: the format of phone numbers. */
export const PHONE_MASK = '+7 (999) 999-99-99';

/** Including the country digit of the mask. */
export const PHONE_DIGITS = 11;
