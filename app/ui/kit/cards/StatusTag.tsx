import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getHexString } from '@/services/utils/colors';
import { Typography } from '@/ui/kit/basics/Typography';

const GROUND_ALPHA = getHexString(64);

export interface StatusTagProps {
  text?: string;
  /** In the format "#rrggbb", because an alpha value is appended. */
  color: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The status of an order or a booking, on a light background of the same colour. */
export function StatusTag({ text, color, containerStyle }: StatusTagProps) {
  return (
    <View style={[styles.tag, { backgroundColor: `${color}${GROUND_ALPHA}` }, containerStyle]}>
      <Typography size={14} lineHeight="lh20" color={color}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
});
