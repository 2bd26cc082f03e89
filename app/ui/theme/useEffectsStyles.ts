/*
 * Shares the effects styles through a context. Its default is the empty set, so nothing changes
 * without a provider.
 */
import { createContext, useContext } from 'react';

import { getEffectsThemedStyles } from './effectsStyles';
import { DARK_LUNARO_COLORS } from './palettes';
import { EffectsThemeConfigEnum } from './themeConfig';

export const EffectsStylesContext = createContext(
  getEffectsThemedStyles(false, DARK_LUNARO_COLORS, EffectsThemeConfigEnum.Default),
);

export const useEffectsStyles = () => useContext(EffectsStylesContext);
