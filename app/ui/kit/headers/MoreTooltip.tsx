/*
 * Shows a button that opens a list of actions in a portal, outside the button's own place in the
 * layout. `MoreTooltip` owns the open state and hands it to the list, which asks to be closed
 * through a single callback, both for a chosen option and for a press on the backdrop. The state
 * is undefined until the first opening and a boolean from then on. After that the list component
 * stays mounted, and only its contents come and go.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { noFocusRing } from '@/ui/kit/basics/noFocusRing';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useModalFocus } from '@/ui/kit/overlays/useModalFocus';
import { usePreventAndroidBackButton } from '@/ui/kit/overlays/usePreventAndroidBackButton';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';
import { Portal } from '@/ui/kit/portal/Portal';
import type { IconGlyph } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface MoreTooltipOption {
  /** Must be unique in the list. */
  title: string;
  icon: IconGlyph;
  /**
   * Runs after the list was told to close and the app is idle, not during the press itself.
   */
  action: () => void;
}

export interface MoreTooltipProps {
  /** The button that opens the list, usually the icon `More`. */
  children: ReactNode;
  options: readonly MoreTooltipOption[];
  containerStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  iconColorVariant?: TextColorName;
  itemTextColorVariant?: TextColorName;
  testID?: string;
}

/** A button that opens a list with further actions of the screen. */
export function MoreTooltip({ children, testID, ...listProps }: MoreTooltipProps) {
  const { translations } = useLocale();
  // Undefined until it is opened the first time: the list is not rendered before.
  const [isShown, setIsShown] = useState<boolean>();
  const hide = () => setIsShown(false);

  // The handler is enabled only while the list is open. Returning true follows React Native's
  // convention for a back press that has been dealt with, so that the press closes the list
  // without also leaving the screen.
  usePreventAndroidBackButton(() => {
    hide();
    return true;
  }, !!isShown);

  // The negation also covers the first press, as it turns undefined into true. Comparing with
  // undefined instead of testing for true keeps the portal mounted after closing; otherwise the
  // list would disappear together with its closing animation.
  return (
    <>
      <StyledTouchableOpacity
        testID={testID}
        accessibilityLabel={translations.common.more}
        aria-expanded={!!isShown}
        hitSlop={UXTapZone}
        onPress={() => setIsShown(!isShown)}
      >
        {children}
      </StyledTouchableOpacity>
      {isShown !== undefined && (
        <Portal>
          <TooltipList {...listProps} isShown={isShown} onClose={hide} />
        </Portal>
      )}
    </>
  );
}

type TooltipListProps = Omit<MoreTooltipProps, 'children' | 'testID'> & {
  isShown: boolean;
  onClose: () => void;
};

/**
 * Keeps the outer layer mounted while the list is hidden and removes only the backdrop and the
 * list, so that Reanimated can play the `exiting` animation inside it.
 */
function TooltipList({ options, isShown, onClose, ...styling }: TooltipListProps) {
  const { translations } = useLocale();
  const { commonBackground, altBackground } = useThemedStyles();
  const { topPosition } = useSafeAreaStyles();
  const layer = useRef<View>(null);
  useModalFocus(layer, isShown, onClose);

  // Shared by all options. The list closes whatever the action does, so an action does not have to
  // close it.
  const choose = (action: () => void) => {
    onClose();
    // Waits, because opening a screen now would disturb the closing animation.
    whenIdle(action);
  };

  // A `tabIndex` of -1 lets code focus the layer while the Tab key skips it. The backdrop is
  // skipped in the same way but can still be pressed. It has no exit animation, so it stops
  // catching touches as soon as the list starts to close.
  return (
    <View ref={layer} tabIndex={-1} style={styles.layer}>
      {isShown && (
        <Pressable
          accessibilityLabel={translations.common.hide}
          accessibilityRole="button"
          tabIndex={-1}
          style={styles.backdrop}
          onPress={onClose}
        />
      )}
      {isShown && (
        <Animated.View
          entering={FadeInUp}
          exiting={FadeOutUp}
          style={[topPosition, styles.list, commonBackground, styling.containerStyle]}
        >
          {options.map(({ title, icon, action }) => (
            <StyledTouchableOpacity
              key={title}
              style={[sharedLayoutStyles.rowCenter, styles.item, altBackground, styling.itemStyle]}
              onPress={() => choose(action)}
            >
              <Typography icon={icon} size={24} colorVariant={styling.iconColorVariant} />
              <Typography
                size={14}
                colorVariant={styling.itemTextColorVariant}
                style={sharedLayoutStyles.flexShrink}
              >
                {title}
              </Typography>
            </StyledTouchableOpacity>
          ))}
        </Animated.View>
      )}
    </View>
  );
}

/**
 * With `box-none` the layer itself takes no touches, only its children do. This matters because
 * the layer covers the whole area even while the list is hidden: otherwise it would block
 * everything below it after the first opening.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...noFocusRing, zIndex: 99999, pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.secondary700, opacity: 0.4 },
  list: {
    position: 'absolute',
    left: 0,
    right: 0,
    marginTop: 44,
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 24,
    borderRadius: 20,
  },
  item: { gap: 16, padding: 20, borderRadius: 8 },
});
