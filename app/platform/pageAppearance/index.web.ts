import type { SetPageAppearance, SetPageLanguage } from './types';

/** For the browser's own scroll bars, focus rings and form fields. */
export const setPageAppearance: SetPageAppearance = (isLight) => {
  document.documentElement.style.colorScheme = isLight ? 'light' : 'dark';
};

/** Screen readers use it for the pronunciation, and the browser for its offer to translate the page. */
export const setPageLanguage: SetPageLanguage = (language) => {
  document.documentElement.lang = language;
};
