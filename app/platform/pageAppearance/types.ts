/** Tells the surroundings of the app whether it is light or dark now. */
export type SetPageAppearance = (isLight: boolean) => void;

/** Tells them in which language ("en", "ru") the texts are. */
export type SetPageLanguage = (language: string) => void;
