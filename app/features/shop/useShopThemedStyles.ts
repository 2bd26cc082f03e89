/*
 * Derives shop styles from the colors of the current theme and provides them through a hook.
 */
import { StyleSheet } from 'react-native';

import { getHexOpacity } from '@/services/utils/colors';
import type { ThemeColors } from '@/ui/theme/appTheme';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

const getShopThemedStyles = ({ primary400, secondary500, SecondaryText }: ThemeColors) =>
  StyleSheet.create({
    prevPrice: {
      color: SecondaryText,
      textDecorationLine: 'line-through',
      textDecorationColor: secondary500,
    },
    badgeContainer: {
      position: 'absolute',
      paddingVertical: 1,
      paddingHorizontal: 7,
      borderRadius: 4,
      backgroundColor: getHexOpacity(primary400, 85),
    },
  });

/**
 * The style factory lives outside the hook, so `useUIKitTheme` gets the same function on every
 * render.
 */
export const useShopThemedStyles = () => useUIKitTheme('ShopThemedStyles', getShopThemedStyles);
