/*
 * Puts a small caption above a specimen; the style goes to the inner view around the children, so
 * a caller can arrange them without affecting the caption.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';

export type GallerySampleProps = PropsWithChildren<{ title: string; style?: StyleProp<ViewStyle> }>;

export function GallerySample({ title, style, children }: GallerySampleProps) {
  return (
    <View style={styles.sample}>
      <Typography size={12} colorVariant="SecondaryText">
        {title}
      </Typography>
      <View style={style}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ sample: { gap: 8, marginBottom: 24 } });
