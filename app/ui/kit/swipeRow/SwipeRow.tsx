import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import type { SharedValue } from 'react-native-reanimated';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface SwipeRowProps {
  /** The label of the action for keyboards and screen readers, which cannot swipe. */
  actionLabel: string;
  /** The row closes after the action. */
  onAction: () => void;
  /** Runs the action on the swipe itself. Otherwise the row stays open until its panel is tapped. */
  actsOnOpen?: boolean;
  /** The content of the panel. `translation` is the row's shift in points, negative while open. */
  renderPanel: (translation: SharedValue<number>) => ReactNode;
  /** Must set the width and the colour of the panel. */
  panelStyle?: StyleProp<ViewStyle>;
  /** The distance that opens the row on release. */
  threshold?: number;
  /** 2 moves the row at half the speed of the finger. */
  friction?: number;
  isDisabled?: boolean;
  /** The style of the moving part, which needs a background to cover the panel. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** A row that shows an action on its right when swiped to the left. Set a `key` in a recycling list. */
export function SwipeRow({
  actionLabel,
  onAction,
  actsOnOpen = false,
  renderPanel,
  panelStyle,
  threshold = 40,
  friction = 1,
  isDisabled = false,
  style,
  testID,
  children,
}: SwipeRowProps) {
  const { altBackgroundWithShadow } = useThemedStyles();
  const frame = useRef<View>(null);
  const row = useRef<SwipeableMethods>(null);
  const [isButtonFocused, setIsButtonFocused] = useState(false);
  useDragGuard(frame);

  const act = () => {
    onAction();
    row.current?.close();
  };

  return (
    <View ref={frame} testID={testID}>
      <ReanimatedSwipeable
        ref={row}
        enabled={!isDisabled}
        friction={friction}
        leftThreshold={threshold}
        rightThreshold={threshold}
        overshootRight={false}
        childrenContainerStyle={style}
        renderRightActions={(_, translation) => (
          <StyledTouchableOpacity
            aria-hidden
            focusable={false}
            testID="SWIPE_ROW.PANEL"
            style={panelStyle}
            onPress={act}
          >
            {renderPanel(translation)}
          </StyledTouchableOpacity>
        )}
        onSwipeableOpen={actsOnOpen ? act : undefined}
      >
        {children}
      </ReanimatedSwipeable>
      <StyledTouchableOpacity
        accessibilityLabel={actionLabel}
        disabled={isDisabled}
        style={[styles.button, isButtonFocused ? [styles.focused, altBackgroundWithShadow] : styles.tucked]}
        onFocus={() => setIsButtonFocused(true)}
        onBlur={() => setIsButtonFocused(false)}
        onPress={act}
      >
        {isButtonFocused && <Typography size={14}>{actionLabel}</Typography>}
      </StyledTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 8, right: 8 },
  // Not transparent and with a size, because screen readers ignore invisible elements.
  tucked: { width: 1, height: 1 },
  focused: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 12 },
});
