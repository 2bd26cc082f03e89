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
  /** What `isVisible` is, as far as renders have heard. */
  isOpen: boolean;
  /** For screen readers. */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Without the insets of the safe area. */
  disableDefaultPaddings?: boolean;
  /** The content brings a scroll view of its own, or needs none. */
  disableKeyboardAwareScrollView?: boolean;
  /** Belongs to the lock, which therefore leaves it open. */
  isAboveLock?: boolean;
  children?: ReactNode;
}

/** A dialog that comes up from below. The sheet over a map, which leaves the map in use, is that of `ui/map`. */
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

  // A long content scrolls, and moves the sheet only from its top.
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
      // On Android a labelled container would be read in place of the texts in it.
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
    // A sheet of any length leaves some of the backdrop to press.
    marginTop: 64,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
  },
});
