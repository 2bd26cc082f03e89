/*
 * Joins a brand and a lightness into one theme value, and maps that value to its palette. The
 * brand functions compare with Lunaro only, so Tavrin and an unknown stored brand get the Arvel
 * themes.
 */
import { COLORS, DARK_COLORS, DARK_LUNARO_COLORS, LUNARO_COLORS, type Palette } from './palettes';
import { BrandConfigEnum } from './themeConfig';

export enum AppThemeEnum {
  /**
   * This member is 0 and therefore falsy, so test for a missing theme with `undefined`, not by
   * truthiness.
   */
  ArvelLight,
  ArvelDark,
  LunaroLight,
  LunaroDark,
}

const palettes: Record<AppThemeEnum, Palette> = {
  [AppThemeEnum.ArvelLight]: COLORS,
  [AppThemeEnum.ArvelDark]: DARK_COLORS,
  [AppThemeEnum.LunaroLight]: LUNARO_COLORS,
  [AppThemeEnum.LunaroDark]: DARK_LUNARO_COLORS,
};

export const getLightThemeByBrand = (brand: BrandConfigEnum) =>
  brand === BrandConfigEnum.Lunaro ? AppThemeEnum.LunaroLight : AppThemeEnum.ArvelLight;

export const getDarkThemeByBrand = (brand: BrandConfigEnum) =>
  brand === BrandConfigEnum.Lunaro ? AppThemeEnum.LunaroDark : AppThemeEnum.ArvelDark;

export const getIsLightTheme = (theme: AppThemeEnum) =>
  theme === AppThemeEnum.ArvelLight || theme === AppThemeEnum.LunaroLight;

export const getThemeColors = (theme: AppThemeEnum) => palettes[theme];
