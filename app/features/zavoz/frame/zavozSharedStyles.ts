/*
 * Holds the card shape and two fixed background colours, and adds the background that depends on
 * the theme.
 */
import { StyleSheet } from 'react-native';

import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export const zavozSharedStyles = StyleSheet.create({
  card: { borderRadius: 40, overflow: 'hidden' },
  blueBG: { backgroundColor: '#C6E9FD' },
  orangeBG: { backgroundColor: '#FFDE68' },
});

/**
 * Returns an array, which React Native flattens when it is nested in another style list.
 */
export function useZavozCardStyle() {
  const { commonBGWithShadow, commonBackground } = useThemedStyles();
  return [zavozSharedStyles.card, useAppTheme().isLight ? commonBGWithShadow : commonBackground];
}
