import type * as Storage from '@/services/storage/storage';

import type * as Strings from './localizedStrings';
import { lookUpText } from './lookUpText';

let mockDeviceLanguage = '';
const mockEvaluated: string[] = [];
jest.mock('@/platform/localeInfo', () => ({ getDeviceLanguage: () => mockDeviceLanguage }));
jest.mock('@/services/texts/en', () => {
  mockEvaluated.push('en');
  return jest.requireActual('@/services/texts/en');
});
jest.mock('@/services/texts/ru', () => {
  mockEvaluated.push('ru');
  return jest.requireActual('@/services/texts/ru');
});

/** Starts the app on a device with this language, with an optional stored choice. */
function start(deviceLanguage: string, choice?: string) {
  mockDeviceLanguage = deviceLanguage;
  mockEvaluated.length = 0;
  jest.resetModules();
  const { storage } = require('@/services/storage/storage') as typeof Storage;
  if (choice) storage.general.set('locale', choice);
  const { localizedStrings: strings } = require('./localizedStrings') as typeof Strings;
  return { strings, getStored: () => storage.general.getString('locale') };
}

test.each([
  ['ru-RU', undefined, 'ru', undefined],
  ['en-GB', undefined, 'en', undefined],
  ['de-DE', undefined, 'en', 'en'],
  ['en-US', 'ru', 'ru', 'ru'],
  ['ru-RU', 'fr', 'en', 'en'],
  ['ru-RU', 'constructor', 'en', 'en'],
])('device %s, stored %s: %s', (device, choice, language, stored) => {
  const { strings, getStored } = start(device, choice);
  expect(strings.getLanguage()).toBe(language);
  expect(strings.common.cancel).toBe(language === 'ru' ? 'Отмена' : 'Cancel');
  expect(getStored()).toBe(stored);
  expect(mockEvaluated).toEqual([language]);
});

test('returns texts in the new language, and ignores unknown languages', () => {
  const { strings } = start('en-US');
  strings.setLanguage('de');
  expect(strings.lang.en).toBe('English');
  strings.setLanguage('ru');
  expect(strings.lang.en).toBe('Английский');
  expect(strings.getAvailableLanguages()).toEqual(['en', 'ru']);
});

test.each([
  ['{0}, {1} and {0}', ['a', 0], 'a, 0 and a'],
  ['{1} of {2}', ['a', 'b', 'c'], 'b of c'],
  ['{0} {1}', ['$1'], '$1 {1}'],
  ['plain', ['a'], 'plain'],
  ['{0} of {1}', [undefined, NaN], '— of —'],
])('fills %s', (text, values, expected) => {
  expect(start('en-US').strings.formatString(text, ...(values as string[]))).toBe(expected);
});

test('finds a text by a value of the backend', () => {
  const codes = start('en-US').strings.auth.errors.byCode;
  expect(lookUpText(codes, 4000007)).toBe('The user with the provided data already exists');
  expect([lookUpText(codes, 'constructor'), lookUpText(codes, null)]).toEqual([undefined, undefined]);
});
