/** Tells the browser whether the theme is light or dark. */
export type SetPageAppearance = (isLight: boolean) => void;

/** Tells the browser the language of the texts ("en", "ru"). */
export type SetPageLanguage = (language: string) => void;
