import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import type { IconGlyph } from '@/ui/theme/icons';

import { keepFocusProps } from './focus/keepFocus';

interface FieldGlyphProps {
  icon: IconGlyph;
  color: string;
  /** The screen reader label when the icon is a button. */
  label?: string;
  /** Without it, the icon is a decoration, and touches go to the field below it. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function FieldGlyph({ icon, color, label, onPress, style }: FieldGlyphProps) {
  const glyph = <Typography icon={icon} size={24} color={color} />;
  if (!onPress) return <View style={[styles.sign, style]}>{glyph}</View>;
  return (
    <StyledTouchableOpacity
      {...keepFocusProps}
      accessibilityLabel={label}
      hitSlop={UXTapZone}
      style={style}
      onPress={onPress}
    >
      {glyph}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({ sign: { pointerEvents: 'none' } });
