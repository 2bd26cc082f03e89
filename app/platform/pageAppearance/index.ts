import type { SetPageAppearance } from './types';

/** Nothing to tell: the status bar takes its style from the screens. */
export const setPageAppearance: SetPageAppearance = () => undefined;
