import { type ReactNode, useRef } from 'react';
import {
  type LayoutChangeEvent,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';

import { useLocale } from '@/services/locale/useLocale';
import { noFocusRing } from '@/ui/kit/basics/noFocusRing';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { SheetScrollView } from './SheetScrollView';
import { useDragGuard } from './useDragGuard';
import { useModalFocus } from './useModalFocus';
import { type SlideOptions, useSlide } from './useSlide';

const BACKDROP_OPACITY = 0.5;

export interface BottomSheetProps extends SlideOptions {
  /** The value of `isVisible` as React state. */
  isOpen: boolean;
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Removes the padding of the safe area. */
  disableDefaultPaddings?: boolean;
  /** For content that has its own scroll view or needs none. */
  disableKeyboardAwareScrollView?: boolean;
  /** For dialogs of the lock, which does not close them. */
  isAboveLock?: boolean;
  children?: ReactNode;
}

/** A dialog at the bottom of the screen. For a sheet over a map that stays usable, see `ui/map`. */
export function BottomSheet({
  isVisible,
  isOpen,
  onClose,
  onGone,
  label,
  containerStyle,
  disableDefaultPaddings = false,
  disableKeyboardAwareScrollView = false,
  isAboveLock,
  children,
}: BottomSheetProps) {
  const { translations } = useLocale();
  const themedStyles = useThemedStyles();
  const safeAreaStyles = useSafeAreaStyles();
  const keyboard = useReanimatedKeyboardAnimation();

  const layer = useRef<View>(null);
  useModalFocus(layer, isOpen, onClose, isAboveLock);
  useDragGuard(layer);

  const { height, offset, opacity, drag } = useSlide({ isVisible, onClose, onGone });

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height;
    scheduleOnUI(() => {
      'worklet';
      const isFirst = height.get() === 0;
      height.set(isFirst ? measured : withSpring(measured));
      if (!isFirst || !isVisible.get()) return;
      offset.set(measured);
      offset.set(withTiming(0));
    });
  };

  // Long content scrolls. A drag then moves the sheet only if the content is scrolled to its top.
  const scroll = Gesture.Native();
  const contentOffset = useSharedValue(0);
  drag
    .failOffsetY(-10)
    .blocksExternalGesture(scroll)
    .onTouchesDown((_event, state) => {
      'worklet';
      if (contentOffset.get() > 0) state.fail();
    });

  const layerStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    paddingBottom: -keyboard.height.get(),
  }));
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, Math.max(height.get(), 1)], [BACKDROP_OPACITY, 0], 'clamp'),
  }));
  const panelStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <Animated.View
      ref={layer}
      role="dialog"
      aria-modal
      // Only in the browser: on Android, a screen reader would read the label instead of the texts inside.
      aria-label={Platform.OS === 'web' ? label : undefined}
      tabIndex={-1}
      style={[styles.layer, { pointerEvents: isOpen ? 'auto' : 'none' }, layerStyle]}
    >
      <Animated.View style={[styles.backdrop, backdropStyle]}>
        <Pressable
          accessibilityLabel={translations.common.hide}
          accessibilityRole="button"
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={onClose}
        />
      </Animated.View>
      <GestureDetector gesture={drag}>
        <Animated.View
          style={[
            styles.panel,
            themedStyles.commonBackground,
            containerStyle,
            !disableDefaultPaddings && safeAreaStyles.paddingBottomLayoutTopHorizontal,
            panelStyle,
          ]}
          onLayout={measure}
        >
          {disableKeyboardAwareScrollView ? (
            children
          ) : (
            <SheetScrollView gesture={scroll} offset={contentOffset}>
              {children}
            </SheetScrollView>
          )}
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    ...noFocusRing,
    zIndex: 99999,
    justifyContent: 'flex-end',
  },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
  panel: {
    flexShrink: 1,
    // Keeps a part of the backdrop visible, so that it can be tapped.
    marginTop: 64,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
  },
});
