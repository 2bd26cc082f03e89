import { StyleSheet } from 'react-native';

export const garageTelematicsSharedStyles = StyleSheet.create({
  /** Of a card with the car's figures. */
  container: { justifyContent: 'space-between', padding: 12, paddingTop: 16 },
  /** Of the car's glyph on a map. */
  mapPinIcon40: { width: 40 },
});
