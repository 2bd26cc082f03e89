import { StyleSheet } from 'react-native';

/** The look that all screens around the account share. */
export const authSharedStyles = StyleSheet.create({
  title: { fontSize: 32, textAlign: 'center' },
  /** A row of texts, some of which can be pressed. */
  activeTextContainer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 5 },
});
