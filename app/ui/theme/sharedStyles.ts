import { Platform, StyleSheet } from 'react-native';

import { getHexOpacity } from '@/services/utils/colors';

import { FontEnum } from './fonts';
import { COLORS } from './palettes';
import { TextColorEnum } from './textColors';

// On the phone `elevation` softens the shadow; a browser applies colour and radius unchanged.
const isBrowser = Platform.OS === 'web';

/** The standard shadow. A plain object, so that other styles can extend it. */
export const shadow = {
  shadowOffset: { width: 0, height: 4 },
  shadowOpacity: isBrowser ? 0.4 : 1,
  shadowRadius: isBrowser ? 12 : 5.46,
  shadowColor: getHexOpacity(COLORS.secondary700, 30),
  elevation: 8,
};

export const topShadow = {
  ...shadow,
  shadowOffset: { width: 0, height: -4 },
  shadowOpacity: isBrowser ? 0.15 : 1,
  shadowColor: COLORS.secondary700,
  elevation: 20,
};

/** Styles that are the same in every theme. */
export const uiKitSharedStyles = StyleSheet.create({
  shadow,
  topShadow,
  surface: { borderRadius: 20, backgroundColor: COLORS.secondary100, overflow: 'hidden', padding: 16 },
  opacity50: { opacity: 0.5 },
});

/** Text colours that are the same in every theme, such as white titles on pictures. */
export const textColorSharedStyles = StyleSheet.create({
  green200: { color: COLORS.green200 },
  primary400: { color: COLORS.primary400 },
  red300: { color: COLORS.red300 },
  secondary400: { color: COLORS.secondary400 },
  [TextColorEnum.Primary]: { color: COLORS.primaryTextColor },
  [TextColorEnum.Alternative]: { color: COLORS.alternativeTextColor },
  [TextColorEnum.Secondary]: { color: COLORS.secondaryTextColor },
});

/** The values of the `Typography` props: alignments, weights, sizes and line heights. */
export const textSharedStyles = StyleSheet.create({
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  center: { textAlign: 'center' },
  300: { fontFamily: FontEnum.Light },
  400: { fontFamily: FontEnum.Regular },
  // There is no font file for the medium weight.
  500: { fontFamily: FontEnum.Regular },
  600: { fontFamily: FontEnum.SemiBold },
  700: { fontFamily: FontEnum.Bold },
  icon: { fontFamily: FontEnum.Icon },
  10: { fontSize: 10 },
  12: { fontSize: 12 },
  14: { fontSize: 14 },
  16: { fontSize: 16 },
  18: { fontSize: 18 },
  20: { fontSize: 20 },
  22: { fontSize: 22 },
  24: { fontSize: 24 },
  26: { fontSize: 26 },
  28: { fontSize: 28 },
  32: { fontSize: 32 },
  36: { fontSize: 36 },
  40: { fontSize: 40 },
  44: { fontSize: 44 },
  48: { fontSize: 48 },
  56: { fontSize: 56 },
  64: { fontSize: 64 },
  80: { fontSize: 80 },
  84: { fontSize: 84 },
  96: { fontSize: 96 },
  120: { fontSize: 120 },
  lh20: { lineHeight: 20 },
  lh44: { lineHeight: 44 },
});
