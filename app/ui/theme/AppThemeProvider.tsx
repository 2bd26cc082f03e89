/*
 * Combines the user's choices with the scheme of the device into one theme, and hands the values
 * derived from it down through three contexts. A change of mode, brand, effects or device scheme
 * renders this component again, but the values are rebuilt only if the resulting theme or the
 * effects differ. It belongs inside `AppThemeConfigProvider`, which supplies the choices.
 */
import { type PropsWithChildren, useEffect, useMemo } from 'react';
import { useColorScheme } from 'react-native';

import { setPageAppearance } from '@/platform/pageAppearance';

import { getAppTheme } from './appTheme';
import { getDarkThemeByBrand, getIsLightTheme, getLightThemeByBrand, getThemeColors } from './appThemes';
import { getEffectsThemedStyles } from './effectsStyles';
import { ThemeConfigEnum } from './themeConfig';
import { getThemedStyles } from './themedStyles';
import { AppThemeContext } from './useAppTheme';
import { useAppThemeConfig } from './useAppThemeConfig';
import { EffectsStylesContext } from './useEffectsStyles';
import { ThemedStylesContext } from './useThemedStyles';

export function AppThemeProvider({ children }: PropsWithChildren) {
  const { currentTheme, currentBrand, currentEffectsTheme } = useAppThemeConfig();
  const deviceScheme = useColorScheme();

  // Dark is the fallback, both for an unknown mode and for a device that reports no scheme.
  const wantsLight =
    currentTheme === ThemeConfigEnum.Light ||
    (currentTheme === ThemeConfigEnum.System && deviceScheme === 'light');
  const theme = wantsLight ? getLightThemeByBrand(currentBrand) : getDarkThemeByBrand(currentBrand);

  // Every component reads these values, so their identity must not change until the theme does.
  const values = useMemo(() => {
    const isLight = getIsLightTheme(theme);
    const palette = getThemeColors(theme);
    return {
      themedStyles: getThemedStyles(isLight, palette),
      effectsStyles: getEffectsThemedStyles(isLight, palette, currentEffectsTheme),
      appTheme: getAppTheme(theme, isLight, palette, currentEffectsTheme),
    };
  }, [theme, currentEffectsTheme]);

  const { isLight } = values.appTheme;
  // Depends on the lightness alone, so a change between two dark brands does not repeat the call.
  useEffect(() => setPageAppearance(isLight), [isLight]);

  return (
    <AppThemeContext value={values.appTheme}>
      <EffectsStylesContext value={values.effectsStyles}>
        <ThemedStylesContext value={values.themedStyles}>{children}</ThemedStylesContext>
      </EffectsStylesContext>
    </AppThemeContext>
  );
}
