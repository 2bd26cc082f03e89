import { type PropsWithChildren, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { GestureDetector, type NativeGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';

type SheetScrollViewProps = PropsWithChildren<{
  /** The scrolling as a gesture, to settle with the sheet who takes a touch. */
  gesture: NativeGesture;
  /** Tells the sheet how far the content has been scrolled. */
  offset: SharedValue<number>;
}>;

/**
 * Scrolls only when its content is too long for the sheet, so that otherwise a drag moves the sheet.
 * The sheet itself rides on the keyboard, hence nothing here makes room for it.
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
  // A browser that scrolls ends all other gestures by itself.
  if (Platform.OS === 'web') return scrollView;
  return <GestureDetector gesture={gesture}>{scrollView}</GestureDetector>;
}

const styles = StyleSheet.create({ fitting: { flexGrow: 0, flexShrink: 1 } });
