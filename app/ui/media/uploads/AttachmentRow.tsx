/*
 * Draws one tappable row: a framed square tile with a text beside it. The tile holds the photo at
 * `uri`, or a plus icon when there is none. The row keeps no state and leaves the reaction to a
 * tap to `onPress`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Paragraph } from '@/ui/text/Paragraph';
import type { StyleColorName } from '@/ui/text/styleColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ImageOrIcon } from './ImageOrIcon';

interface AttachmentRowProps {
  /** Without a photo, the row offers to add one. */
  uri?: string;
  label?: string;
  labelColor?: StyleColorName;
  /**
   * Separate from `label`, because the rows of a list can share their visible text while a screen
   * reader has to tell them apart.
   */
  accessibilityLabel: string;
  /**
   * Applies to the tile, not to the row.
   */
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function AttachmentRow({
  uri,
  label,
  labelColor,
  accessibilityLabel,
  style,
  onPress,
}: AttachmentRowProps) {
  const themedStyles = useThemedStyles();
  return (
    <StyledTouchableOpacity
      accessibilityLabel={accessibilityLabel}
      style={[sharedLayoutStyles.rowCenter, styles.row]}
      onPress={onPress}
    >
      <View style={[styles.tile, themedStyles.primary400BC, style]}>
        <ImageOrIcon source={uri ? { uri } : undefined} />
      </View>
      <Paragraph size={16} color={labelColor} style={styles.label}>
        {label}
      </Paragraph>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { marginBottom: 16 },
  tile: { width: 50, height: 50, borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  label: { flex: 1, marginLeft: 28 },
});
