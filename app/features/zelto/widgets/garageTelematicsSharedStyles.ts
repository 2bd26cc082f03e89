import { StyleSheet } from 'react-native';

export const garageTelematicsSharedStyles = StyleSheet.create({
  container: { justifyContent: 'space-between', padding: 12, paddingTop: 16 },
  mapPinIcon40: { width: 40 },
});
