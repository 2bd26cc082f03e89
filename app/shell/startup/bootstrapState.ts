import { createContext, useContext } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

export type InitialRoute = 'Onboarding' | 'Lock' | 'Tabs';

export interface BootstrapState {
  /** Null until the start-up has chosen the first screen. */
  initialRoute: InitialRoute | null;
  /** From 0 to 1. A shared value, so that progress does not re-render anything. */
  loadingProgressSharedValue: SharedValue<number>;
}

export const BootstrapContext = createContext<BootstrapState>({
  initialRoute: null,
  loadingProgressSharedValue: makeMutable(0),
});

export const useBootstrapState = () => useContext(BootstrapContext);
