/** Keeps the native splash screen visible. Without this call it disappears after the first render. */
export type KeepSplashScreen = () => void;

/** Can be called several times. */
export type HideSplashScreen = () => void;
