/*
 * Holds the styles shared by the checkboxes and radio buttons. In a style array `reverseLabel`
 * must follow `label`, because it moves the margin of 12 to the other side.
 */
import { StyleSheet } from 'react-native';

import { BORDER_RADIUS_ROUND } from '@/services/constants/layout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

export const choiceStyles = StyleSheet.create({
  /** The checkbox at the right end, the text at the left. */
  reverse: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  label: { flexShrink: 1, marginLeft: 12 },
  reverseLabel: { marginLeft: 0, marginRight: 12 },
  ring: {
    ...sharedLayoutStyles.center,
    width: 24,
    height: 24,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS_ROUND,
  },
});
