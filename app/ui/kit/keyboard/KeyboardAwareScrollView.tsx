/*
 * Scrolls a touched point clear of the opening keyboard. A touch stores its position and the
 * scroll offset at that moment; the keyboard's height in each frame then goes through `follow`,
 * which sets the scroll offset and the height of a spacer below the content. The values are shared
 * values, because the touch handler runs on the JS thread and the frames are handled in worklets.
 */
import { type ComponentProps, type ReactNode, useCallback, useState } from 'react';
import { Dimensions, type GestureResponderEvent } from 'react-native';
import { useKeyboardHandler } from 'react-native-keyboard-controller';
import Animated, {
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { getKeyboardScrollOffset } from './getKeyboardScrollOffset';
import { IS_ANDROID_ELEVEN_OR_HIGHER, TELEGRAM_ANDROID_TIMING_CONFIG } from './keyboardTiming';

export interface KeyboardAwareScrollViewProps extends Omit<
  ComponentProps<typeof Animated.ScrollView>,
  'ref' | 'children' | 'onScroll' | 'onTouchStart' | 'scrollEventThrottle'
> {
  children?: ReactNode;
}

/**
 * Keeps the touched field above the keyboard while it opens, frame by frame on the UI thread. It uses the scroll and
 * touch-start handlers itself. A browser scrolls to the focused field automatically.
 */
export function KeyboardAwareScrollView({ children, ...scrollViewProps }: KeyboardAwareScrollViewProps) {
  const scrollViewRef = useAnimatedRef<Animated.ScrollView>();
  // Measured once on mounting, so that a window resized by the keyboard does not change the
  // calculation.
  const [windowHeight] = useState(() => Dimensions.get('window').height);

  const position = useSharedValue(0);
  const touchOffset = useSharedValue(0);
  const touchY = useSharedValue(0);
  const keyboardHeight = useSharedValue(0);
  const animatedKeyboardHeight = useSharedValue(0);
  const spacerHeight = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler((event) => {
    position.set(event.contentOffset.y);
  });

  // Ignored until `onEnd` has reported a height of 0. The stored offset is the position to return
  // to when the keyboard closes, so a touch in an already scrolled form must not replace it.
  const onTouchStart = (event: GestureResponderEvent) => {
    if (keyboardHeight.get() !== 0) return;
    touchY.set(event.nativeEvent.pageY);
    touchOffset.set(position.get());
  };

  const follow = useCallback(
    (frameHeight: number) => {
      'worklet';
      // The spacer grows with the keyboard. Without it, a field at the end of the content could
      // not be scrolled up far enough.
      spacerHeight.set(frameHeight);
      const offset = getKeyboardScrollOffset({
        frameHeight,
        keyboardHeight: keyboardHeight.get(),
        windowHeight,
        touchY: touchY.get(),
        touchOffset: touchOffset.get(),
      });
      if (offset !== null) scrollTo(scrollViewRef, 0, offset, false);
    },
    [keyboardHeight, scrollViewRef, spacerHeight, touchOffset, touchY, windowHeight],
  );

  useKeyboardHandler(
    {
      onStart: (event) => {
        'worklet';
        // A closing keyboard announces a height of 0 here. The open height must survive until
        // `onEnd`, because each frame is calculated as a share of it; with 0 the offset would be
        // null and the content would not move back.
        if (event.height > 0) keyboardHeight.set(event.height);
        if (!IS_ANDROID_ELEVEN_OR_HIGHER) {
          animatedKeyboardHeight.set(withTiming(event.height, TELEGRAM_ANDROID_TIMING_CONFIG));
        }
      },
      onMove: (event) => {
        'worklet';
        if (IS_ANDROID_ELEVEN_OR_HIGHER) follow(event.height);
      },
      onEnd: (event) => {
        'worklet';
        keyboardHeight.set(event.height);
      },
    },
    [follow],
  );

  // Steps of the timing animation started in `onStart` arrive here. The same flag guards this
  // reaction and `onMove` in opposite ways, so that only one of them drives `follow`.
  useAnimatedReaction(
    () => animatedKeyboardHeight.get(),
    (height) => {
      if (!IS_ANDROID_ELEVEN_OR_HIGHER) follow(height);
    },
    [follow],
  );

  const spacerStyle = useAnimatedStyle(() => ({ height: spacerHeight.get() }));

  // The handlers and the ref come after the spread, since the calculation depends on them.
  // `keyboardShouldPersistTaps` comes before it and can be overridden.
  return (
    <Animated.ScrollView
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
      ref={scrollViewRef}
      onScroll={onScroll}
      onTouchStart={onTouchStart}
      scrollEventThrottle={16}
    >
      {children}
      <Animated.View style={spacerStyle} />
    </Animated.ScrollView>
  );
}
