/*
 * Keeps the theme choices in one state and shares it with all components below.
 */
import type { PropsWithChildren } from 'react';

import { AppThemeConfigContext } from './useAppThemeConfig';
import { useThemeState } from './useThemeState';

export function AppThemeConfigProvider({ children }: PropsWithChildren) {
  return <AppThemeConfigContext value={useThemeState()}>{children}</AppThemeConfigContext>;
}
