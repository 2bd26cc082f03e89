import type { HideSplashScreen, KeepSplashScreen } from './types';

// Not needed: the page shows the app's own start-up cover immediately.
export const keepSplashScreen: KeepSplashScreen = () => {};

export const hideSplashScreen: HideSplashScreen = () => {};
