/*
 * Shows an icon that toggles a bubble, which holds the hint text and any children. Tapping the
 * icon flips `isOpen`, and while it is true, the bubble is rendered through a portal with a
 * backdrop that closes it when tapped. Control and content share one ref to the view around the
 * icon. When the bubble's layer is laid out, it measures itself and then that view, stores the
 * resulting position, and only then mounts the visible bubble.
 */
import { type PropsWithChildren, type RefObject, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { layoutWidth, screenHeight, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { noFocusRing } from '@/ui/kit/basics/noFocusRing';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { Portal } from '@/ui/kit/portal/Portal';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useModalFocus } from './useModalFocus';
import { usePreventAndroidBackButton } from './usePreventAndroidBackButton';

/**
 * Evaluated once, when the module loads. A `layoutWidth` of 400 gives 320, and the padding below
 * counts towards it, which leaves 296 for the content.
 */
export const HINT_BUBBLE_MAX_WIDTH = layoutWidth * 0.8;
export const HINT_BUBBLE_PADDING = 12;
/**
 * The gap between the button's left edge and the bubble. The tip is a square of 10 turned by 45
 * degrees and centred on the bubble's edge, so it sticks out by about 7 and just fills this gap.
 */
const DISTANCE = 7;
const TIP = 10;
const FADE_TIME_MS = 200;

export interface ButtonWithHintProps extends PropsWithChildren {
  /**
   * Also the icon's accessibility label. Without it, the label is `common.details` and the bubble
   * shows only the children.
   */
  hint?: string;
  icon?: IconGlyph;
  iconSize?: TextSize;
  iconColorVariant?: TextColorName;
}

/** An icon that opens a bubble on its left, with the hint and the children. */
export function ButtonWithHint({
  hint,
  icon = IconEnum.Info,
  iconSize = 24,
  iconColorVariant = 'SecondaryText',
  children,
}: ButtonWithHintProps) {
  const { common } = useLocale().translations;
  // Points to the plain view around the icon, not to the touchable. `collapsable={false}` on that
  // view keeps it in the native tree, since Android could otherwise flatten it and leave nothing
  // to measure.
  const button = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <StyledTouchableOpacity
        accessibilityLabel={hint ?? common.details}
        aria-expanded={isOpen}
        activeOpacity={0.3}
        hitSlop={UXTapZone}
        onPress={() => setIsOpen(!isOpen)}
      >
        <View ref={button} collapsable={false}>
          <Typography icon={icon} size={iconSize} colorVariant={iconColorVariant} />
        </View>
      </StyledTouchableOpacity>
      {isOpen && (
        <Portal>
          <Bubble button={button} onClose={() => setIsOpen(false)}>
            {!!hint && <Typography size={12}>{hint}</Typography>}
            {children}
          </Bubble>
        </Portal>
      )}
    </>
  );
}

type BubbleProps = PropsWithChildren<{ button: RefObject<View | null>; onClose: () => void }>;

/** Rendered above the whole app: inside a scrolling form, the backdrop would be clipped and receive no touches. */
function Bubble({ button, onClose, children }: BubbleProps) {
  const { common } = useLocale().translations;
  const { altBackground, altBackgroundWithShadow } = useThemedStyles();
  const layer = useRef<View>(null);
  // Undefined until both measurements have arrived, so the bubble never appears in a wrong place
  // and its fade starts at the final one.
  const [place, setPlace] = useState<{ top: number; right: number }>();
  // Always `true`, because this component is mounted only while the bubble is open.
  useModalFocus(layer, true, onClose);
  usePreventAndroidBackButton(() => {
    onClose();
    return true;
  }, true);

  // Relative to the layer and not to the window, because in a wide browser the app is only a part of the window.
  const measure = () =>
    layer.current?.measureInWindow((layerX, layerY, layerWidth) =>
      button.current?.measureInWindow((x, y, _width, height) =>
        setPlace({
          top: y - layerY + (height - screenHeight) / 2,
          right: layerX + layerWidth - x + DISTANCE,
        }),
      ),
    );

  return (
    <View ref={layer} collapsable={false} tabIndex={-1} style={styles.layer} onLayout={measure}>
      <Pressable
        accessibilityLabel={common.hide}
        accessibilityRole="button"
        style={StyleSheet.absoluteFill}
        onPress={onClose}
      />
      {place && (
        <Animated.View
          entering={FadeIn.duration(FADE_TIME_MS)}
          exiting={FadeOut.duration(FADE_TIME_MS)}
          style={[styles.centredOnButton, pointerEventsStyles['box-none'], place]}
        >
          <View style={[styles.bubble, altBackgroundWithShadow, pointerEventsStyles['box-only']]}>
            <View style={[styles.tip, altBackground]} />
            {children}
          </View>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * `centredOnButton` is as high as the screen and centres the bubble, whose height is thus never
 * needed. With a screen height of 800 and a button of 24 at 100 in the layer, `top` is 100 + (24 -
 * 800) / 2 = -288, and the middle is at 112, as is the button's. Its empty parts let touches
 * through to the backdrop, hence `box-none`.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...noFocusRing, overflow: 'hidden' },
  centredOnButton: {
    position: 'absolute',
    height: screenHeight,
    maxWidth: HINT_BUBBLE_MAX_WIDTH,
    justifyContent: 'center',
  },
  bubble: { justifyContent: 'center', gap: 8, padding: HINT_BUBBLE_PADDING, borderRadius: 12 },
  tip: { position: 'absolute', right: -TIP / 2, width: TIP, height: TIP, transform: [{ rotate: '45deg' }] },
});
