import { type ComponentProps, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { BORDER_RADIUS_ROUND, MAX_TITLE_SCALE } from '@/services/constants/layout';
import { AnimatedTouchableOpacity } from '@/ui/kit/basics/AnimatedTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import type { IconGlyph } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const CIRCLE_SIZE = 42;
/** The width that an active button adds to its label: the icon on one side, the rounded corner on the other. */
const LABEL_MARGINS = 30;

type TabBarButtonProps = {
  label: string;
  icon: IconGlyph;
  isActive: boolean;
} & Pick<
  ComponentProps<typeof AnimatedTouchableOpacity>,
  'onPress' | 'onLongPress' | 'accessibilityLabel' | 'testID'
>;

/** A round button with an icon; the active one also shows its label. */
export function TabBarButton({ label, icon, isActive, ...pressableProps }: TabBarButtonProps) {
  const { secondary300, secondary700 } = useAppTheme();
  const progress = useSharedValue(isActive ? 1 : 0);
  const labelWidth = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(isActive ? 1 : 0));
  }, [isActive, progress]);

  const pillStyle = useAnimatedStyle(
    () => ({
      width: progress.get() * (labelWidth.get() + LABEL_MARGINS) + CIRCLE_SIZE,
      backgroundColor: interpolateColor(progress.get(), [0, 1], [secondary300, secondary700]),
    }),
    [secondary300, secondary700],
  );

  return (
    <AnimatedTouchableOpacity
      accessibilityLabel={label}
      accessibilityRole="button"
      aria-selected={isActive}
      {...pressableProps}
      style={[styles.pill, pillStyle]}
    >
      <Typography
        icon={icon}
        size={24}
        colorVariant={TextColorEnum.Alternative}
        color={isActive ? null : secondary700}
      />
      {isActive && (
        <Typography
          size={10}
          maxFontSizeMultiplier={MAX_TITLE_SCALE}
          numberOfLines={1}
          colorVariant={TextColorEnum.Alternative}
          onLayout={({ nativeEvent }) => labelWidth.set(nativeEvent.layout.width)}
        >
          {label}
        </Typography>
      )}
    </AnimatedTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    // On a narrow screen, only the button with the label shrinks.
    flexShrink: 1,
    minWidth: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: BORDER_RADIUS_ROUND,
  },
});
