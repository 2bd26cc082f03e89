/*
 * Renders a heading with a divider below it. Screen readers announce the text as a header, and
 * `style` applies to the text and the divider together.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { Divider } from '@/ui/kit/cards/Divider';

export interface SectionHeadingProps {
  children: string;
  size?: TextSize;
  style?: StyleProp<ViewStyle>;
}

export function SectionHeading({ children, size = 32, style }: SectionHeadingProps) {
  return (
    <View style={style}>
      <Typography size={size} accessibilityRole="header">
        {children}
      </Typography>
      <Divider />
    </View>
  );
}
