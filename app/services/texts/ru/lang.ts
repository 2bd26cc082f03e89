/*
 * Russian names of the languages and the warning that changing the language restarts the app.
 */
import type { lang as english } from '../en/lang';
import type { TextsLike } from '../shape';

export const lang: TextsLike<typeof english> = {
  lang: 'Язык',
  en: 'Английский',
  ru: 'Русский',
  changeLanguage: 'Выбор языка',
  changeLanguageDescription: 'После смены языка приложение будет перезапущено.',
};
