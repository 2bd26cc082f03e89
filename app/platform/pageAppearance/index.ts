import type { SetPageAppearance, SetPageLanguage } from './types';

/** Nothing to tell: the status bar takes its style from the screens. */
export const setPageAppearance: SetPageAppearance = () => undefined;

/** Nothing to tell: screen readers go by the language of the phone. */
export const setPageLanguage: SetPageLanguage = () => undefined;
