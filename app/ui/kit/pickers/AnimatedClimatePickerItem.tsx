/*
 * Draws one value of a picker as text that grows and changes colour while it is the selected one.
 * Each item compares its own value with the shared selection and turns the result into a progress
 * between 0 and 1. Colour and scale are both read from that progress, so they stay in step, and a
 * new selection animates without a React render of the item.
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

export interface AnimatedClimatePickerItemProps<Value extends number | string> extends TypographyProps {
  value: Value;
  /** The selected value, compared with `===`: the number 22 is not equal to the string "22". */
  activeSharedValue: SharedValue<Value>;
}

/** An item of a scrolling value picker; the selected one is larger. */
export function AnimatedClimatePickerItem<Value extends number | string>({
  value,
  activeSharedValue,
  children = String(value),
  style,
  ...textProps
}: AnimatedClimatePickerItemProps<Value>) {
  const { secondary500, PrimaryText } = useAppTheme();
  // When the selection moves from 21 to 22, item 21 runs back to 0 and item 22 to 1. The scale is
  // then 1.66 at the end and 1.33 halfway.
  const progress = useDerivedValue(() => withTiming(activeSharedValue.get() === value ? 1 : 0), [value]);
  const animatedStyle = useAnimatedStyle(
    () => ({
      color: interpolateColor(progress.get(), [0, 1], [secondary500, PrimaryText]),
      transform: [{ scale: 1 + 0.66 * progress.get() }],
    }),
    [secondary500, PrimaryText],
  );

  return (
    <Typography
      isReanimated
      fontWeight={600}
      size={20}
      colorVariant={null}
      numberOfLines={1}
      adjustsFontSizeToFit
      allowFontScaling={false}
      {...textProps}
      style={[animatedStyle, style] as TypographyProps['style']}
    >
      {children}
    </Typography>
  );
}
