import { StyleSheet } from 'react-native';

/** Shared by the start-up, lock and welcome screens, so that the background does not change between them. */
export const bootstrapStyles = StyleSheet.create({
  container: { width: '100%', height: '100%', backgroundColor: '#43A6C2' },
});
