/**
 * Text constants: a currency code, two special characters and a file format.
 */
export const rubleCode = 'RUB';
export const bulletChar = '•';
export const noBreakSpace = '\u00a0';
export const PDF_FORMAT = 'pdf';
