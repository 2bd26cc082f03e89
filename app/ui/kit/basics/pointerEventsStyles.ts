import { StyleSheet } from 'react-native';

/** react-native-web supports "box-none" and "box-only" only in a StyleSheet, not in inline styles. */
export const pointerEventsStyles = StyleSheet.create({
  auto: { pointerEvents: 'auto' },
  none: { pointerEvents: 'none' },
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
});
