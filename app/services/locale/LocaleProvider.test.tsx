import { act, renderHook } from '@testing-library/react-native';

import { restartApp } from '@/platform/restart';
import { storage } from '@/services/storage/storage';

import { LocaleProvider } from './LocaleProvider';
import { useLocale } from './useLocale';

jest.mock('@/platform/localeInfo', () => ({ getDeviceLanguage: () => 'ru-RU' }));
jest.mock('@/platform/restart', () => ({ restartApp: jest.fn() }));

test('stores a new language and restarts the app, but ignores the current and unknown ones', () => {
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
  const { result } = renderHook(useLocale, { wrapper: LocaleProvider });
  expect(result.current).toMatchObject({ currentLocale: 'ru', dateLocale: { code: 'ru' } });

  act(() => result.current.setLocale('ru'));
  act(() => result.current.setLocale('de'));
  expect(restartApp).not.toHaveBeenCalled();
  expect(storage.general.contains('locale')).toBe(false);

  act(() => result.current.setLocale('en'));
  expect(result.current).toMatchObject({ currentLocale: 'en', dateLocale: { code: 'en-US' } });
  expect(result.current.translations.common.cancel).toBe('Cancel');
  expect(storage.general.getString('locale')).toBe('en');
  expect(restartApp).toHaveBeenCalledTimes(1);
});
