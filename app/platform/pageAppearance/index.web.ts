import type { SetPageAppearance, SetPageLanguage } from './types';

/** The browser draws scroll bars, focus rings and its own fields to match. */
export const setPageAppearance: SetPageAppearance = (isLight) => {
  document.documentElement.style.colorScheme = isLight ? 'light' : 'dark';
};

/** Screen readers pronounce by it, and the browser offers no translation of what its user can read. */
export const setPageLanguage: SetPageLanguage = (language) => {
  document.documentElement.lang = language;
};
