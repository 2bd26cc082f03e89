/*
 * Draws a scrolling row of tabs and a line that slides below the active one. The tabs report their
 * widths on layout; once published, these yield the offsets that serve both as snap points and as
 * targets of the line. A press stores the index twice: in a shared value, which drives the
 * animations, and in a state, which drives `aria-selected`. The line lies outside the scroll view,
 * so the scroll offset has to be subtracted from its position.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useDebouncedCallback } from 'use-debounce';

import { UXTapZone } from '@/services/constants/layout';
import { AnimatedTouchableOpacity } from '@/ui/kit/basics/AnimatedTouchableOpacity';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { TabText } from './TabText';

const GAP = 16;

export interface TabsWithAnimatedLineProps {
  /** The labels, which must be unique. */
  tabs: readonly string[];
  onTabPress: (index: number) => void;
  /** Only used for the first render. */
  initialActiveTab?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Tabs with an animated line below the active one. The screen renders their content. */
export function TabsWithAnimatedLine({
  tabs,
  onTabPress,
  initialActiveTab = 0,
  containerStyle,
}: TabsWithAnimatedLineProps) {
  const { primary300BG } = useThemedStyles();
  const [activeTab, setActiveTab] = useState(initialActiveTab);
  const activeTabSharedValue = useSharedValue(initialActiveTab);
  const scrollOffset = useSharedValue(0);
  // Kept in a state: the phone scrolls to `contentOffset` again whenever it changes.
  const [initialOffset] = useState({ x: initialActiveTab * GAP, y: 0 });

  // All tabs report their widths at about the same time, so the state is updated once.
  const measuredWidths = useRef<number[]>([]);
  // Empty until the first layout is published. Until then the line has the width 0 and the offsets
  // consist of gaps only.
  const [widths, setWidths] = useState<readonly number[]>([]);
  // Publishes a copy, because React skips an update that gets the same array again.
  const publishWidths = useDebouncedCallback(() => setWidths([...measuredWidths.current]), 100);

  // Entry `i` is the left edge of tab `i`: the widths 80 and 60 give 0, 96 and 172. The last entry
  // belongs to no tab; it is the end of the row plus one gap.
  const offsets = [0];
  tabs.forEach((_, index) => offsets.push((offsets[index] ?? 0) + GAP + (widths[index] ?? 0)));

  // Rebuilt with new `widths`, because the worklet keeps the arrays it has captured. `offsets`
  // itself is a new array in each render.
  const lineOffset = useDerivedValue(() => withSpring(offsets[activeTabSharedValue.get()] ?? 0), [widths]);
  const lineWidth = useDerivedValue(() => withTiming(widths[activeTabSharedValue.get()] ?? 0), [widths]);
  // The scroll offset is applied after the spring, so the line follows a scroll without lag:
  // scrolling by 30 shifts it 30 to the left.
  const lineStyle = useAnimatedStyle(() => ({
    width: lineWidth.get(),
    transform: [{ translateX: lineOffset.get() - scrollOffset.get() }],
  }));
  const handleScroll = useAnimatedScrollHandler((event) => {
    scrollOffset.set(event.contentOffset.x);
  });

  // Also runs for the tab that is already active, so the caller may get the same index again.
  const handlePress = (index: number) => {
    activeTabSharedValue.set(index);
    setActiveTab(index);
    onTabPress(index);
  };

  return (
    <View style={[styles.container, containerStyle]}>
      <Animated.ScrollView
        horizontal
        contentContainerStyle={styles.row}
        contentOffset={initialOffset}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToOffsets={offsets}
        onScroll={handleScroll}
      >
        {tabs.map((tab, index) => (
          <AnimatedTouchableOpacity
            key={tab}
            activeOpacity={0.3}
            aria-selected={index === activeTab}
            hitSlop={UXTapZone}
            style={styles.tab}
            onLayout={({ nativeEvent }) => {
              // Stored by index, so the order in which the tabs report does not matter.
              measuredWidths.current[index] = nativeEvent.layout.width;
              publishWidths();
            }}
            onPress={() => handlePress(index)}
          >
            <TabText index={index} activeTabSharedValue={activeTabSharedValue}>
              {tab}
            </TabText>
          </AnimatedTouchableOpacity>
        ))}
      </Animated.ScrollView>
      <Animated.View style={[styles.line, primary300BG, lineStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  row: { gap: GAP },
  tab: { paddingHorizontal: 12, paddingVertical: 8 },
  line: { position: 'absolute', bottom: 0, left: 0, height: 2, pointerEvents: 'none' },
});
