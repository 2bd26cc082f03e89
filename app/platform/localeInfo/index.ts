import { getLocales } from 'expo-localization';

/** For example "ru-RU". */
export function getDeviceLanguage(): string {
  return getLocales()[0].languageTag;
}
