import { createContext, useContext } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

export type InitialRoute = 'Onboarding' | 'Lock' | 'Tabs';

export interface BootstrapState {
  /** The first screen; null until the start-up has chosen it. */
  initialRoute: InitialRoute | null;
  /** From 0 to 1; an animation value, so that progress redraws nothing. */
  loadingProgressSharedValue: SharedValue<number>;
}

export const BootstrapContext = createContext<BootstrapState>({
  initialRoute: null,
  loadingProgressSharedValue: makeMutable(0),
});

export const useBootstrapState = () => useContext(BootstrapContext);
