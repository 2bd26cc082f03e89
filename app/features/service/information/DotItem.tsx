/*
 * Draws one bulleted text row: a small theme-coloured dot beside a text that takes up the rest of
 * the width, so a long string wraps beside the dot and not under it.
 */
import { View, StyleSheet } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function DotItem({ children }: { children: string }) {
  const { primary400 } = useAppTheme();
  return (
    <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap12]}>
      <View style={[styles.dot, { backgroundColor: primary400 }]} />
      <Typography size={14} style={sharedLayoutStyles.flex}>
        {children}
      </Typography>
    </View>
  );
}

/**
 * The radius is half of 10, which makes the square a circle; change them together.
 */
const styles = StyleSheet.create({ dot: { width: 10, height: 10, borderRadius: 5, marginTop: 5 } });
