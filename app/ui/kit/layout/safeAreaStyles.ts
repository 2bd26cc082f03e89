import { StatusBar, StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { layoutPadding } from '@/services/constants/layout';
import { getBottomInset } from '@/services/utils/layout';

export function getSafeAreaStyles(insets: EdgeInsets) {
  const bottom = getBottomInset(insets);
  // Some devices report a top inset of 0 although a status bar covers the screen.
  const top = insets.top || StatusBar.currentHeight || 0;

  return StyleSheet.create({
    paddingTop: { paddingTop: top },
    paddingBottom: { paddingBottom: bottom },
    marginBottom: { marginBottom: bottom },
    marginBottomHorizontal: { marginHorizontal: layoutPadding, marginBottom: bottom },
    paddingBottomHorizontal: { paddingBottom: bottom, paddingHorizontal: layoutPadding },
    paddingBottomLayoutTopHorizontal: {
      paddingBottom: bottom,
      paddingTop: layoutPadding,
      paddingHorizontal: layoutPadding,
    },
    paddingBottomHorizontalGrow: { paddingBottom: bottom, paddingHorizontal: layoutPadding, flexGrow: 1 },
    paddingBottomGrow: { paddingBottom: bottom, flexGrow: 1 },
    paddingBottomHorizontal12: {
      paddingBottom: getBottomInset(insets, 12),
      paddingHorizontal: layoutPadding,
    },
    bottomPosition: { bottom },
    topPosition: { top },
    /** Adds a margin above header buttons where there is no status bar, as in a browser. */
    headerEdge: { marginTop: top > 0 ? 0 : 12 },
    /** Moves an element up behind the status bar. */
    subtractTopPosition: { marginTop: 0 - top },
  });
}
