import { createContext, useContext } from 'react';

import { getAppTheme } from './appTheme';
import { AppThemeEnum } from './appThemes';
import { DARK_LUNARO_COLORS } from './palettes';
import { EffectsThemeConfigEnum } from './themeConfig';

// The default for components outside of the provider: dark text on the status bar in any theme.
export const AppThemeContext = createContext(
  getAppTheme(AppThemeEnum.LunaroDark, true, DARK_LUNARO_COLORS, EffectsThemeConfigEnum.Default),
);

export const useAppTheme = () => useContext(AppThemeContext);
