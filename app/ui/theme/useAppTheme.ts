import { createContext, useContext } from 'react';

import { getAppTheme } from './appTheme';
import { AppThemeEnum } from './appThemes';
import { DARK_LUNARO_COLORS } from './palettes';
import { EffectsThemeConfigEnum } from './themeConfig';

// The root component reads its status bar from this default: dark text, whatever the theme will be.
export const AppThemeContext = createContext(
  getAppTheme(AppThemeEnum.LunaroDark, true, DARK_LUNARO_COLORS, EffectsThemeConfigEnum.Default),
);

export const useAppTheme = () => useContext(AppThemeContext);
