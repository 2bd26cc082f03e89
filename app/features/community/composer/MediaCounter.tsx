import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getHexOpacity } from '@/services/utils/colors';
import { Typography } from '@/ui/kit/basics/Typography';
import { COLORS } from '@/ui/theme/palettes';

export function MediaCounter({ text, style }: { text: string; style: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.pill, style]}>
      <Typography size={12} colorVariant="white">
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: getHexOpacity(COLORS.secondary700, 70),
    pointerEvents: 'none',
  },
});
