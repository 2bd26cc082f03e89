/** Holds the system's splash screen up; without this call it goes with the first drawn frame. */
export type KeepSplashScreen = () => void;

/** Fades it out. Later calls do nothing. */
export type HideSplashScreen = () => void;
