/** The browser's interface language. */
export const getDeviceLanguage = (): string => navigator.language;
