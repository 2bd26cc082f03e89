import { hide, preventAutoHideAsync } from 'expo-splash-screen';

import type { HideSplashScreen, KeepSplashScreen } from './types';

// Rejects when the screen is gone already, as after a reload of the app's code.
export const keepSplashScreen: KeepSplashScreen = () => void preventAutoHideAsync().catch(() => false);

export const hideSplashScreen: HideSplashScreen = () => hide();
