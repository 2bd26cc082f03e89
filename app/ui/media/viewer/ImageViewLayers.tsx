/*
 * Draws the open viewer as a stack: a backdrop, the draggable content and a close button, all
 * inside one dialog. `useSlide` supplies the drag gesture and the shared values that the animated
 * styles read, and the content reports its height back to it. Backdrop, button and drag do not
 * hide anything themselves: they go through `onClose`, and the owner changes `isVisible`.
 */
import { type ReactNode, useContext, useRef } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { BORDER_RADIUS_ROUND, layoutPadding, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { AnimatedTouchableOpacity } from '@/ui/kit/basics/AnimatedTouchableOpacity';
import { noFocusRing } from '@/ui/kit/basics/noFocusRing';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { useModalFocus } from '@/ui/kit/overlays/useModalFocus';
import { type SlideOptions, useSlide } from '@/ui/kit/overlays/useSlide';
import { IconEnum } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/**
 * `isVisible` is a shared value for the animations; `isOpen` carries the same state to what React
 * renders, namely focus handling and pointer events.
 */
export interface ImageViewLayersProps extends SlideOptions {
  /** The value of `isVisible` as React state. */
  isOpen: boolean;
  /**
   * Cannot override `top`, `bottom` or `transform` of the content, because the insets and the
   * slide come later in the style list.
   */
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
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
  // Reading the context directly allows a fallback where no safe area provider exists;
  // `useSafeAreaInsets` would throw there.
  const insets = useContext(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 };

  const layers = useRef<View>(null);
  useModalFocus(layers, isOpen, onClose);

  // The gesture is configured in place by the call below, so the detector receives the same object
  // with these settings.
  const { height, offset, opacity, drag } = useSlide({ isVisible, onClose, onGone });
  // Two fingers zoom.
  drag.maxPointers(1).withTestId('VIEWER_DRAG');

  const layersStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // The backdrop fades as the content is dragged: an offset of 400 at a height of 800 gives 0.5.
  // Before the first layout the height is 0, and the minimum of 1 keeps the input range from
  // collapsing to a single point. Clamping holds the result between 0 and 1 for offsets outside
  // the range.
  const backdropStyle = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, Math.max(height.get(), 1)], [1, 0], 'clamp'),
  }));
  // The content follows at half the offset, so an offset of 400 moves it by 200.
  const contentStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() / 2 }] }));

  // Once `isOpen` is false, the layers ignore touches even while they are still fading out.
  // `tabIndex` -1 lets code focus the dialog without making it a tab stop.
  return (
    <Animated.View
      ref={layers}
      role="dialog"
      aria-modal
      tabIndex={-1}
      style={[styles.layers, { pointerEvents: isOpen ? 'auto' : 'none' }, layersStyle]}
    >
      <AnimatedTouchableOpacity
        // Screen readers and keyboards use the close button instead.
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
  layers: { ...StyleSheet.absoluteFill, ...noFocusRing, zIndex: 200000 },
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
