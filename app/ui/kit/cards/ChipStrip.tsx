import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';

/**
 * A scroll view receives no touches outside its edges, so it extends beyond the chips by the height of their tap
 * areas.
 */
const TAP_ROOM = 6;

interface ChipStripProps extends Omit<ScrollViewProps, 'horizontal' | 'contentContainerStyle'> {
  gap?: number;
}

/** A horizontally scrolling row of chips, as wide as the screen. */
export function ChipStrip({ gap = 12, style, ...scrollViewProps }: ChipStripProps) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...scrollViewProps}
      style={[styles.strip, style]}
      contentContainerStyle={[styles.chips, { gap }]}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, marginVertical: -TAP_ROOM },
  chips: { alignItems: 'center', paddingVertical: TAP_ROOM, paddingHorizontal: layoutPadding },
});
