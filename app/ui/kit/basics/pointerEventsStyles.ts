import { StyleSheet } from 'react-native';

/** A browser understands "box-none" and "box-only" from a style sheet alone, not from an inline style. */
export const pointerEventsStyles = StyleSheet.create({
  auto: { pointerEvents: 'auto' },
  none: { pointerEvents: 'none' },
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
});
