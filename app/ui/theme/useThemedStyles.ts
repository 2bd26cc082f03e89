/*
 * Shares the themed styles through a context whose default is the dark Lunaro set.
 */
import { createContext, useContext } from 'react';

import { DARK_LUNARO_COLORS } from './palettes';
import { getThemedStyles } from './themedStyles';

export const ThemedStylesContext = createContext(getThemedStyles(false, DARK_LUNARO_COLORS));

export const useThemedStyles = () => useContext(ThemedStylesContext);
