import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';

/** A list takes no touch beyond its edges, so it reaches beyond the chips as far as their tap zones. */
const TAP_ROOM = 6;

interface ChipStripProps extends Omit<ScrollViewProps, 'horizontal' | 'contentContainerStyle'> {
  /** Between the chips. */
  gap?: number;
}

/** A row of chips that scrolls from edge to edge of the screen. */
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
