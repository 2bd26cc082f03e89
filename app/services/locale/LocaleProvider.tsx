import { enUS } from 'date-fns/locale/en-US';
import { ru } from 'date-fns/locale/ru';
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';

import { setPageLanguage } from '@/platform/pageAppearance';
import { restartApp } from '@/platform/restart';
import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { localizedStrings } from './localizedStrings';
import { LocaleContext, type LocaleContextValue } from './useLocale';

function getInitialLocale(): string {
  if (!storage.general.getString(GeneralStorageKeysEnum.LOCALE)) {
    aLogger.debug('localized strings userLocale', localizedStrings.getInterfaceLanguage());
  }
  return localizedStrings.getLanguage();
}

export function LocaleProvider({ children }: PropsWithChildren) {
  const [currentLocale, setCurrentLocale] = useState(getInitialLocale);
  useEffect(() => setPageLanguage(currentLocale), [currentLocale]);

  const value = useMemo<LocaleContextValue>(() => {
    const availableLocales = localizedStrings.getAvailableLanguages();
    return {
      currentLocale,
      availableLocales,
      setLocale: (locale) => {
        if (locale === currentLocale || !availableLocales.includes(locale)) return;
        localizedStrings.setLanguage(locale);
        setCurrentLocale(locale);
        storage.general.set(GeneralStorageKeysEnum.LOCALE, locale);
        // Restart, because modules have read texts in the old language while they loaded.
        restartApp();
      },
      translations: localizedStrings,
      dateLocale: currentLocale === 'en' ? enUS : ru,
    };
  }, [currentLocale]);

  return <LocaleContext.Provider value={value}>{children}</LocaleContext.Provider>;
}
