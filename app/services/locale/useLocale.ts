import type { Locale } from 'date-fns';
import { ru } from 'date-fns/locale/ru';
import { createContext, useContext } from 'react';

import { type LocalizedStrings, localizedStrings } from './localizedStrings';

export interface LocaleContextValue {
  /** "en" or "ru" */
  currentLocale: string;
  availableLocales: string[];
  /** Stores the language and restarts the app. */
  setLocale: (locale: string) => void;
  translations: LocalizedStrings;
  /** For formatting dates with date-fns. */
  dateLocale: Locale;
}

export const LocaleContext = createContext<LocaleContextValue>({
  currentLocale: 'ru',
  availableLocales: [],
  setLocale: () => undefined,
  translations: localizedStrings,
  dateLocale: ru,
});

export const useLocale = (): LocaleContextValue => useContext(LocaleContext);
