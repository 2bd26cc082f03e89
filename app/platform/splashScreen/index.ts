import { hide, preventAutoHideAsync } from 'expo-splash-screen';

import type { HideSplashScreen, KeepSplashScreen } from './types';

// Rejects if the splash screen is already hidden, for example after a reload of the JavaScript.
export const keepSplashScreen: KeepSplashScreen = () => void preventAutoHideAsync().catch(() => false);

export const hideSplashScreen: HideSplashScreen = () => hide();
