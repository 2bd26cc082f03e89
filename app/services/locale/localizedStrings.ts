import { getDeviceLanguage } from '@/platform/localeInfo';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import type { en } from '@/services/texts/en';
import { orDash } from '@/services/utils/texts';

type Texts = typeof en;

// `require` inside functions loads only the texts of the current language, which makes the start faster.
const tables = {
  en: (): Texts => require('@/services/texts/en').en,
  ru: (): Texts => require('@/services/texts/ru').ru,
};

type Language = keyof typeof tables;

const isAvailable = (code: string): code is Language => Object.hasOwn(tables, code);

/**
 * The stored language, otherwise the device's language. If that one is not available, stores English, so that
 * a later change of the device's language does not change the app's.
 */
function chooseLanguage(): Language {
  const stored = storage.general.getString(GeneralStorageKeysEnum.LOCALE);
  const language = stored || getDeviceLanguage().slice(0, 2);
  if (isAvailable(language)) return language;
  storage.general.set(GeneralStorageKeysEnum.LOCALE, 'en');
  return 'en';
}

let currentLanguage = chooseLanguage();

const getTable = (): Texts => tables[currentLanguage]();

const operations = {
  /** Ignores unavailable languages. Does not re-render components. */
  setLanguage: (language: string): void => {
    if (isAvailable(language)) currentLanguage = language;
  },
  getLanguage: (): string => currentLanguage,
  getAvailableLanguages: (): string[] => Object.keys(tables),
  /** For example "ru-RU". */
  getInterfaceLanguage: getDeviceLanguage,
  /**
   * Replaces "{0}", "{1}" and "{2}" by the values. Null and undefined, which the backend may send, become a
   * dash. Placeholders without an argument stay unchanged.
   */
  formatString: (text: string, ...values: (string | number)[]): string =>
    text.replace(/\{(\d)\}/g, (placeholder, index: string) =>
      Number(index) < values.length ? orDash(values[Number(index)]) : placeholder,
    ),
};

const groups = Object.fromEntries(
  Object.keys(getTable()).map((group) => [
    group,
    { enumerable: true, get: () => getTable()[group as keyof Texts] },
  ]),
);

export type LocalizedStrings = Readonly<Texts> & typeof operations;

/** All texts in the current language: `localizedStrings.common.cancel`. */
export const localizedStrings = Object.defineProperties(operations, groups) as LocalizedStrings;
