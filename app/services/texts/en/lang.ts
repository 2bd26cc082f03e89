/**
 * Labels the language choice and warns that a change restarts the application.
 */
export const lang = {
  lang: 'Language',
  en: 'English',
  ru: 'Русский',
  changeLanguage: 'Change language',
  changeLanguageDescription: 'After changing the language, the application will be restarted.',
};
