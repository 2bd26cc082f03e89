import { type PropsWithChildren, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { GestureDetector, type NativeGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';

type SheetScrollViewProps = PropsWithChildren<{
  /** The native scroll gesture, which the sheet's drag gesture refers to. */
  gesture: NativeGesture;
  /** Set to the current scroll offset, for the sheet. */
  offset: SharedValue<number>;
}>;

/**
 * Scrolls only if its content is too high for the sheet; otherwise a drag moves the sheet. The sheet itself moves up
 * with the keyboard, so this ignores the keyboard.
 */
export function SheetScrollView({ gesture, offset, children }: SheetScrollViewProps) {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const handleScroll = useAnimatedScrollHandler((event) => {
    offset.set(event.contentOffset.y);
  });

  const scrollView = (
    <Animated.ScrollView
      bounces={false}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      scrollEnabled={contentHeight > Math.ceil(height)}
      scrollEventThrottle={16}
      style={styles.fitting}
      onContentSizeChange={(_width, newHeight) => setContentHeight(newHeight)}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onScroll={handleScroll}
    >
      {children}
    </Animated.ScrollView>
  );
  // In a browser, scrolling cancels the sheet's drag gesture anyway.
  if (Platform.OS === 'web') return scrollView;
  return <GestureDetector gesture={gesture}>{scrollView}</GestureDetector>;
}

const styles = StyleSheet.create({ fitting: { flexGrow: 0, flexShrink: 1 } });
