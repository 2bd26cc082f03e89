import type { SetPageAppearance, SetPageLanguage } from './types';

/** Not needed: screens set the style of the status bar. */
export const setPageAppearance: SetPageAppearance = () => undefined;

/** Not needed: screen readers use the language of the phone. */
export const setPageLanguage: SetPageLanguage = () => undefined;
