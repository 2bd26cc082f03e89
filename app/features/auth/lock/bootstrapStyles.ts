import { StyleSheet } from 'react-native';

/** Also the ground of the lock and the greeting, so that the start flows from one to the next. */
export const bootstrapStyles = StyleSheet.create({
  container: { width: '100%', height: '100%', backgroundColor: '#43A6C2' },
});
