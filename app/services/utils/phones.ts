/** Formats ten digits, or eleven with 7 or 8 first, as "+7 (999) 123-45-67". Keeps other texts. */
export const prettifyPhone = (digits: string): string =>
  digits.replace(/^[78]?(\d{3})(\d{3})(\d{2})(\d{2})$/, '+7 ($1) $2-$3-$4');

export const toDigits = (phone = ''): string => phone.replace(/\D/g, '');

/** Converts "+7 (999) 123-45-67" to "+79991234567". */
export const toDialString = (phone: string): string => phone.replace(/[^\d+]/g, '');
