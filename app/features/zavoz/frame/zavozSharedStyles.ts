import { StyleSheet } from 'react-native';

import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export const zavozSharedStyles = StyleSheet.create({
  card: { borderRadius: 40, overflow: 'hidden' },
  /** A cold day. */
  blueBG: { backgroundColor: '#C6E9FD' },
  /** A warm day. */
  orangeBG: { backgroundColor: '#FFDE68' },
});

/** Shape and ground of a card; only the light theme gives it a shadow. */
export function useZavozCardStyle() {
  const { commonBGWithShadow, commonBackground } = useThemedStyles();
  return [zavozSharedStyles.card, useAppTheme().isLight ? commonBGWithShadow : commonBackground];
}
