/*
 * Renders two tabs with a line that slides under the selected one. The parent owns the selection:
 * a press reports the tab's value through setIsActived, and the new isActived then moves the line
 * and recolours the labels.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useLocale } from '@/services/locale/useLocale';
import { AnimatedTouchableOpacity } from '@/ui/kit/basics/AnimatedTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useLayout } from '@/ui/kit/layout/useLayout';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface SurveyTabSwitcherProps {
  /** True: open surveys. False: completed surveys. */
  isActived: boolean;
  /**
   * Receives the value of the pressed tab, also when that tab is already selected.
   */
  setIsActived: (isActived: boolean) => void;
}

export function SurveyTabSwitcher({ isActived, setIsActived }: SurveyTabSwitcherProps) {
  const { common } = useLocale().translations;
  const { primary400, secondary300 } = useAppTheme();
  const { width, onLayout } = useLayout();
  // The shift is in points, so it needs the measured width of the row: at a width of 320 the line
  // moves by 160 to reach the second tab. Width is a dependency so that the line follows a change
  // of layout.
  const lineStyle = useAnimatedStyle(
    () => ({ transform: [{ translateX: withTiming(isActived ? 0 : width / 2) }] }),
    [isActived, width],
  );

  // The value is what isActived equals while this tab is selected.
  const renderTab = (label: string, value: boolean) => (
    <AnimatedTouchableOpacity
      accessibilityRole="tab"
      aria-selected={value === isActived}
      style={[styles.tab, { borderColor: secondary300 }]}
      onPress={() => setIsActived(value)}
    >
      <Typography
        size={14}
        textAlign="center"
        colorVariant={value === isActived ? 'primary400' : 'PrimaryText'}
      >
        {label}
      </Typography>
    </AnimatedTouchableOpacity>
  );

  return (
    <View
      accessibilityRole="tablist"
      style={[sharedLayoutStyles.row, sharedLayoutStyles.marginHorizontal]}
      onLayout={onLayout}
    >
      {renderTab(common.actived, true)}
      {renderTab(common.completed, false)}
      <Animated.View style={[styles.line, { backgroundColor: primary400 }, lineStyle]} />
    </View>
  );
}

/**
 * The line's 50% and the shift of width / 2 both assume exactly two tabs of equal width. It lies
 * over the bottom edge of the tabs, so it ignores touches to let them reach the tab.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, paddingVertical: 12, borderBottomWidth: 1 },
  line: { position: 'absolute', bottom: 0, left: 0, width: '50%', height: 2, pointerEvents: 'none' },
});
