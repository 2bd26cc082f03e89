import { getLocales } from 'expo-localization';

/** The device's interface language as a tag of language and region, e.g. "ru-RU". */
export function getDeviceLanguage(): string {
  return getLocales()[0].languageTag;
}
