/**
 * Returns the browser's preferred language as a tag like "en-US".
 */
export const getDeviceLanguage = (): string => navigator.language;
