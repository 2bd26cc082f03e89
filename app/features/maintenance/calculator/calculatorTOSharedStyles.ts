import { StyleSheet } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';

/** Shared by the screens of the maintenance-cost calculator and the cards that lead there. */
export const calculatorTOSharedStyles = StyleSheet.create({
  contentContainer: { flexGrow: 1, paddingHorizontal: layoutPadding },
  flex: { flex: 1 },
  totalCost: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    paddingTop: 4,
    paddingBottom: 8,
  },
  /** Holds a glyph of 84 that the edge of the card cuts off. */
  entryButtonIcon: { position: 'absolute', right: -12, top: 12, width: 84, height: 84 },
  entryButton: { marginTop: 10 },
});
