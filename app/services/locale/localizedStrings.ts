import { getDeviceLanguage } from '@/platform/localeInfo';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import type { en } from '@/services/texts/en';
import { orDash } from '@/services/utils/texts';

type Texts = typeof en;

// Only the table in use is evaluated, which keeps the start quick; hence `require` inside functions.
const tables = {
  en: (): Texts => require('@/services/texts/en').en,
  ru: (): Texts => require('@/services/texts/ru').ru,
};

type Language = keyof typeof tables;

const isAvailable = (code: string): code is Language => Object.hasOwn(tables, code);

/**
 * The stored choice, else the device's language. A device language that the app does not speak is
 * settled once and for all as English, so that a later change on the device surprises nobody.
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
  /** Shows the texts of another language from now on; a code that is not available changes nothing. */
  setLanguage: (language: string): void => {
    if (isAvailable(language)) currentLanguage = language;
  },
  getLanguage: (): string => currentLanguage,
  getAvailableLanguages: (): string[] => Object.keys(tables),
  /** The device's interface language, e.g. "ru-RU". */
  getInterfaceLanguage: getDeviceLanguage,
  /**
   * Replaces "{0}", "{1}" and "{2}" by the values. A value that the backend has not sent reads as a dash; a
   * placeholder for which none is given stays as it is.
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

/** All texts that the app shows, in the current language: `localizedStrings.common.cancel`. */
export const localizedStrings = Object.defineProperties(operations, groups) as LocalizedStrings;
