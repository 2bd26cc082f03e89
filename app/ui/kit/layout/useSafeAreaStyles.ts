/*
 * Carries the computed safe area styles from the provider to components.
 */
import { createContext, useContext } from 'react';

import { getSafeAreaStyles } from './safeAreaStyles';

/**
 * Without a provider, readers get styles computed once, at import, from zero insets.
 */
export const SafeAreaStylesContext = createContext(
  getSafeAreaStyles({ top: 0, bottom: 0, left: 0, right: 0 }),
);

export const useSafeAreaStyles = () => useContext(SafeAreaStylesContext);
