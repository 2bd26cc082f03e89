/** "+7 (999) 123-45-67" for ten digits, or eleven that begin with 7 or 8; other texts stay as they are. */
export const prettifyPhone = (digits: string): string =>
  digits.replace(/^[78]?(\d{3})(\d{3})(\d{2})(\d{2})$/, '+7 ($1) $2-$3-$4');

export const toDigits = (phone = ''): string => phone.replace(/\D/g, '');

/** "+79991234567" for "+7 (999) 123-45-67". */
export const toDialString = (phone: string): string => phone.replace(/[^\d+]/g, '');
