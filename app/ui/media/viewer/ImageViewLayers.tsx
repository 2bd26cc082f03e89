import { useContext, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, type View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { BORDER_RADIUS_ROUND, layoutPadding, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { AnimatedTouchableOpacity } from '@/ui/kit/basics/AnimatedTouchableOpacity';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { useModalFocus } from '@/ui/kit/overlays/useModalFocus';
import { IconEnum } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { FullImageViewProps } from './FullImageView';

/** Part of the height by which the picture must be dragged down to close. */
const CLOSING_PART = 0.25;

interface ImageViewLayersProps extends Omit<FullImageViewProps, 'onModalHide'> {
  /** What `isVisible` is, as far as renders have heard. */
  isOpen: boolean;
  onGone: () => void;
}

export function ImageViewLayers({
  isVisible,
  isOpen,
  onClose,
  onGone,
  containerStyle,
  children,
}: ImageViewLayersProps) {
  const { translations } = useLocale();
  const themedStyles = useThemedStyles();
  const insets = useContext(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 };

  const layers = useRef<View>(null);
  useModalFocus(layers, isOpen, onClose);

  const height = useSharedValue(1);
  /** How far the picture has been pulled down. */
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
      offset.set(
        withTiming(isShown ? 0 : height.get(), undefined, (isFinished) => {
          if (isFinished && !isShown) scheduleOnRN(reportGone);
        }),
      );
    },
    [isVisible],
  );

  const drag = Gesture.Pan()
    .withTestId('VIEWER_DRAG')
    .activeOffsetY(10)
    // The second finger is for zooming.
    .maxPointers(1)
    .onUpdate(({ translationY }) => {
      offset.set(Math.max(translationY, 0));
    })
    .onEnd((_event, isCompleted) => {
      const isClosing = isCompleted && offset.get() >= height.get() * CLOSING_PART;
      offset.set(withTiming(isClosing ? height.get() : 0));
      if (isClosing) scheduleOnRN(onClose);
    });

  const layersStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, height.get()], [1, 0], 'clamp'),
  }));
  const contentStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() / 2 }] }));

  return (
    <Animated.View
      ref={layers}
      role="dialog"
      aria-modal
      tabIndex={-1}
      style={[styles.layers, { pointerEvents: isOpen ? 'auto' : 'none' }, layersStyle]}
    >
      <AnimatedTouchableOpacity
        // Screen readers and keyboards have the button.
        aria-hidden
        focusable={false}
        activeOpacity={1}
        style={[styles.backdrop, backdropStyle]}
        onPress={onClose}
      />
      <GestureDetector gesture={drag}>
        <Animated.View
          style={[styles.content, containerStyle, { top: insets.top, bottom: insets.bottom }, contentStyle]}
          onLayout={({ nativeEvent }: LayoutChangeEvent) => height.set(nativeEvent.layout.height)}
        >
          {children}
        </Animated.View>
      </GestureDetector>
      <StyledTouchableOpacity
        accessibilityLabel={translations.common.close}
        hitSlop={UXTapZone}
        style={[styles.button, themedStyles.commonBGWithShadow, { top: insets.top + layoutPadding }]}
        onPress={onClose}
      >
        <Typography icon={IconEnum.Close} size={32} />
      </StyledTouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layers: { ...StyleSheet.absoluteFill, zIndex: 200000, outlineWidth: 0 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.secondary700 },
  content: { ...StyleSheet.absoluteFill, justifyContent: 'center', overflow: 'hidden' },
  button: {
    position: 'absolute',
    right: layoutPadding,
    zIndex: 10,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BORDER_RADIUS_ROUND,
  },
});
