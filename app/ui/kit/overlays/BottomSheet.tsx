import { type PropsWithChildren, useEffect, useRef } from 'react';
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
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';

import { useLocale } from '@/services/locale/useLocale';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { SheetScrollView } from './SheetScrollView';
import { useDragGuard } from './useDragGuard';
import { useModalFocus } from './useModalFocus';

const BACKDROP_OPACITY = 0.5;
/** Part of its height by which the sheet must be dragged down to close. */
const CLOSING_PART = 0.25;

export type BottomSheetProps = PropsWithChildren<{
  isVisible: SharedValue<boolean>;
  /** What `isVisible` is, as far as renders have heard. */
  isOpen: boolean;
  /** The user asks to close; the owner turns `isVisible` off. */
  onClose: () => void;
  onGone: () => void;
  /** For screen readers. */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Without the insets of the safe area. */
  disableDefaultPaddings?: boolean;
  /** The content brings a scroll view of its own, or needs none. */
  disableKeyboardAwareScrollView?: boolean;
}>;

export function BottomSheet({
  isVisible,
  isOpen,
  onClose,
  onGone,
  label,
  containerStyle,
  disableDefaultPaddings = false,
  disableKeyboardAwareScrollView = false,
  children,
}: BottomSheetProps) {
  const { translations } = useLocale();
  const themedStyles = useThemedStyles();
  const safeAreaStyles = useSafeAreaStyles();
  const keyboard = useReanimatedKeyboardAnimation();

  const layer = useRef<View>(null);
  useModalFocus(layer, isOpen, onClose);
  useDragGuard(layer);

  /** 0 until the panel has been laid out. */
  const height = useSharedValue(0);
  /** How far the panel is below its resting place. */
  const offset = useSharedValue(0);
  const opacity = useSharedValue(0);

  // The slide may have begun many renders before it ends.
  const latest = useRef(onGone);
  useEffect(() => {
    latest.current = onGone;
  });
  const reportGone = () => latest.current();

  useAnimatedReaction(
    () => isVisible.get(),
    (isShown, wasShown) => {
      if (isShown === wasShown) return;
      opacity.set(withTiming(isShown ? 1 : 0));
      if (!isShown) {
        offset.set(
          withTiming(height.get(), undefined, (isFinished) => {
            if (isFinished) scheduleOnRN(reportGone);
          }),
        );
      } else if (height.get() > 0) {
        offset.set(withTiming(0));
      }
    },
    [isVisible],
  );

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

  // A finger that is still on the panel must not hold up a sheet that is closing already.
  const drag = Gesture.Pan()
    .activeOffsetY(10)
    .onUpdate(({ translationY }) => {
      if (isVisible.get()) offset.set(Math.max(translationY, 0));
    })
    .onEnd((_event, isCompleted) => {
      if (!isVisible.get()) return;
      if (isCompleted && offset.get() >= height.get() * CLOSING_PART) scheduleOnRN(onClose);
      else offset.set(withTiming(0));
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
          {disableKeyboardAwareScrollView ? children : <SheetScrollView>{children}</SheetScrollView>}
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 99999,
    justifyContent: 'flex-end',
    // Browsers draw their own focus line whatever its width, unless the style is given too.
    outlineStyle: 'solid',
    outlineWidth: 0,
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
