import { StyleSheet } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';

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
  /** The icon is larger than its place and is clipped by the edge of the card. */
  entryButtonIcon: { position: 'absolute', right: -12, top: 12, width: 84, height: 84 },
  entryButton: { marginTop: 10 },
});
