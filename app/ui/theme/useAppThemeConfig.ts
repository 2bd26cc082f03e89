/*
 * Gives components the appearance settings and their setters through a context. Outside a provider
 * they read System, Lunaro and Default, and the setters have no effect.
 */
import { createContext, useContext } from 'react';

import { type AppThemeConfig, BrandConfigEnum, EffectsThemeConfigEnum, ThemeConfigEnum } from './themeConfig';

const doNothing = () => {};

export const AppThemeConfigContext = createContext<AppThemeConfig>({
  currentTheme: ThemeConfigEnum.System,
  setTheme: doNothing,
  currentBrand: BrandConfigEnum.Lunaro,
  setBrand: doNothing,
  currentEffectsTheme: EffectsThemeConfigEnum.Default,
  setEffectsTheme: doNothing,
});

export const useAppThemeConfig = () => useContext(AppThemeConfigContext);
