/*
 * Turns the device's insets into one set of styles and shares it through context with the
 * components that call `useSafeAreaStyles` below it.
 */
import { type PropsWithChildren, useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getSafeAreaStyles } from './safeAreaStyles';
import { SafeAreaStylesContext } from './useSafeAreaStyles';

/** Must be inside a `SafeAreaProvider`. */
export function SafeAreaStylesProvider({ children }: PropsWithChildren) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  // Depends on the four numbers, so a new insets object with equal values keeps the same styles
  // and does not re-render consumers.
  const styles = useMemo(() => getSafeAreaStyles({ top, bottom, left, right }), [top, bottom, left, right]);
  return <SafeAreaStylesContext value={styles}>{children}</SafeAreaStylesContext>;
}
