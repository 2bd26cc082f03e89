/*
 * Shares layout styles between shop and stock components, some of which also calculate with
 * `surface.padding`.
 */
import { StyleSheet } from 'react-native';

export const shopSharedStyles = StyleSheet.create({
  surface: { padding: 12 },
  shortTechDetails: { marginVertical: 8, gap: 5 },
  semiTitle: { marginTop: 24, marginBottom: 4 },
  badgeText: { lineHeight: 20 },
});
