import type { SetPageAppearance } from './types';

/** The browser draws scroll bars, focus rings and its own fields to match. */
export const setPageAppearance: SetPageAppearance = (isLight) => {
  document.documentElement.style.colorScheme = isLight ? 'light' : 'dark';
};
