/*
 * Holds the three appearance settings in React state, backed by device storage. Each setting is
 * read once, on the first render, and its setter writes storage, state and analytics together. The
 * state belongs to the calling component, so a second caller would not see later changes made
 * through the first.
 */
import { useCallback, useMemo, useState } from 'react';

import { AnalyticsSystemEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { type AppThemeConfig, BrandConfigEnum, EffectsThemeConfigEnum, ThemeConfigEnum } from './themeConfig';

/** A setting that is stored on the device. The setter is stable and reports each call to analytics. */
function useStoredChoice<T extends string>(
  storageKey: GeneralStorageKeysEnum,
  defaultValue: T,
  event: AnalyticsSystemEnum,
  eventField: string,
) {
  // Only a missing value gives the default. The cast checks nothing, so a stored string that is no
  // longer in the enum passes through unchanged.
  const [value, setValue] = useState(
    () => (storage.general.getString(storageKey) as T | undefined) ?? defaultValue,
  );
  const choose = useCallback(
    (next: T) => {
      storage.general.set(storageKey, next);
      setValue(next);
      // Not awaited, so the choice applies without waiting for analytics. Choosing dark mode sends
      // `{ mode: 'Dark' }`.
      void trackAnalyticsEvent(event, { [eventField]: next });
    },
    [storageKey, event, eventField],
  );
  return [value, choose] as const;
}

export function useThemeState(): AppThemeConfig {
  const [currentTheme, setTheme] = useStoredChoice<ThemeConfigEnum>(
    GeneralStorageKeysEnum.APP_THEME,
    ThemeConfigEnum.System,
    AnalyticsSystemEnum.ChangeThemeMode,
    'mode',
  );
  const [currentBrand, setBrand] = useStoredChoice<BrandConfigEnum>(
    GeneralStorageKeysEnum.APP_BRAND_THEME,
    BrandConfigEnum.Lunaro,
    AnalyticsSystemEnum.ChangeTheme,
    'theme',
  );
  const [currentEffectsTheme, setEffectsTheme] = useStoredChoice<EffectsThemeConfigEnum>(
    GeneralStorageKeysEnum.APP_EFFECTS_THEME,
    EffectsThemeConfigEnum.Default,
    AnalyticsSystemEnum.ChangeEffects,
    'effects',
  );

  // Keeps the same object until a setting changes, so that context consumers do not render again
  // with every render of the caller.
  return useMemo(
    () => ({ currentTheme, setTheme, currentBrand, setBrand, currentEffectsTheme, setEffectsTheme }),
    [currentTheme, setTheme, currentBrand, setBrand, currentEffectsTheme, setEffectsTheme],
  );
}
