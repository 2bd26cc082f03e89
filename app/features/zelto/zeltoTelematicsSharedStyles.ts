import { StyleSheet } from 'react-native';

import { BORDER_RADIUS_ROUND, layoutPadding } from '@/services/constants/layout';
import type { ThemedStyles } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

const FOOTER_OVERLAP = 20;

export const staticZeltoTelematicsSharedStyles = StyleSheet.create({
  divider: { marginTop: 4, marginBottom: 12 },
});

const getStyles = ({ surface, commonBGWithTopShadow, secondary200BG }: ThemedStyles) =>
  StyleSheet.create({
    surfaceCard: { ...surface, marginTop: 8 },
    contentAboveFooter: { paddingHorizontal: layoutPadding, paddingBottom: FOOTER_OVERLAP + layoutPadding },
    footer: {
      ...commonBGWithTopShadow,
      marginTop: -FOOTER_OVERLAP,
      paddingTop: layoutPadding,
      paddingHorizontal: layoutPadding,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
    },
    tag: {
      ...secondary200BG,
      alignSelf: 'flex-start',
      paddingVertical: 4,
      paddingHorizontal: 8,
      borderRadius: BORDER_RADIUS_ROUND,
    },
  });

export const useZeltoTelematicsSharedStyles = () =>
  useUIKitTheme('ZAVTelematics-zeltoTelematicsSharedStyles', getStyles, useThemedStyles());
