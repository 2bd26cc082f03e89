import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

interface SafePressCoverage {
  /** Where the button that was held last lies within the scrolled content; `dim` is its larger side. */
  elementLayout: SharedValue<{ x: number; y: number; dim: number }>;
  scrollOffset: SharedValue<number>;
  /** 1 once a hold has filled the ring. */
  ready: SharedValue<number>;
  /** 1 while a button is held. */
  pressed: SharedValue<number>;
}

const CoverageContext = createContext<SafePressCoverage | null>(null);

export function ZavozTelematicsSafePressCoverageProvider({
  scrollOffset,
  children,
}: PropsWithChildren<Pick<SafePressCoverage, 'scrollOffset'>>) {
  const elementLayout = useSharedValue({ x: 0, y: 0, dim: 0 });
  const ready = useSharedValue(0);
  const pressed = useSharedValue(0);
  const [coverage] = useState({ elementLayout, scrollOffset, ready, pressed });
  return <CoverageContext.Provider value={coverage}>{children}</CoverageContext.Provider>;
}

export function useZavozTelematicsCoverage(): SafePressCoverage {
  const coverage = useContext(CoverageContext);
  if (coverage) return coverage;
  throw new Error(
    'useZavozTelematicsCoverage must be used within a ZavozTelematicsSafePressCoverageProvider',
  );
}
