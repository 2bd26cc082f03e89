import type { HideSplashScreen, KeepSplashScreen } from './types';

// The page shows the app's own cover from its first frame on.
export const keepSplashScreen: KeepSplashScreen = () => {};

export const hideSplashScreen: HideSplashScreen = () => {};
