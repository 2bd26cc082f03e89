/** Tells the surroundings of the app whether it is light or dark now. */
export type SetPageAppearance = (isLight: boolean) => void;
