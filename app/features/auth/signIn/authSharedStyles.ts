import { StyleSheet } from 'react-native';

export const authSharedStyles = StyleSheet.create({
  title: { fontSize: 32, textAlign: 'center' },
  /** A row of texts and links. */
  activeTextContainer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 5 },
});
