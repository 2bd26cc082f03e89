/** Currency of all prices. */
export const rubleCode = 'RUB';
export const bulletChar = '•';
export const noBreakSpace = '\u00a0';
/** File extension and type name of downloaded documents. */
export const PDF_FORMAT = 'pdf';
