/*
 * Fades the colour of a tab label between the secondary and the primary colour when the shared
 * active index changes. The comparison is part of an animated value, so the fade needs no React
 * render.
 */
import {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export interface TabTextProps extends TypographyProps {
  index: number;
  activeTabSharedValue: SharedValue<number>;
}

export function TabText({ index, activeTabSharedValue, size = 14, style, ...typographyProps }: TabTextProps) {
  const { SecondaryText, primary300 } = useAppTheme();
  const activity = useDerivedValue(() => withTiming(activeTabSharedValue.get() === index ? 1 : 0));
  const colorStyle = useAnimatedStyle(() => ({
    color: interpolateColor(activity.get(), [0, 1], [SecondaryText, primary300]),
  }));
  // `colorStyle` comes last, so the animated colour wins over a colour in the caller's `style`.
  return <Typography {...typographyProps} isReanimated size={size} style={[style, colorStyle]} />;
}
