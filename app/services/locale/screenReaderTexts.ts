import { localizedStrings } from './localizedStrings';

const english = {
  showPassword: 'Show the password',
  hidePassword: 'Hide the password',
  clear: 'Clear',
  stories: 'Stories',
};

const texts: Record<string, typeof english> = {
  en: english,
  ru: {
    showPassword: 'Показать пароль',
    hidePassword: 'Скрыть пароль',
    clear: 'Очистить',
    stories: 'Истории',
  },
};

/** Names of controls that show only a glyph, for screen readers; never drawn, so apart from the text tables. */
export const getScreenReaderTexts = () => texts[localizedStrings.getLanguage()] ?? english;
