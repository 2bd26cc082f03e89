import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import type { SharedValue } from 'react-native-reanimated';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface SwipeRowProps {
  /** Names the action for the keyboard and for screen readers, which cannot swipe. */
  actionLabel: string;
  /** The row closes afterwards. */
  onAction: () => void;
  /** The swipe itself is the action; otherwise the row stays open until its panel is pressed. */
  actsOnOpen?: boolean;
  /** The panel's content. `translation` is the row's shift in points, negative while it is open. */
  renderPanel: (translation: SharedValue<number>) => ReactNode;
  /** Gives the panel its width and colour. */
  panelStyle?: StyleProp<ViewStyle>;
  /** How far the row must have moved to open when it is let go. */
  threshold?: number;
  /** 2 moves the row at half the finger's speed. */
  friction?: number;
  isDisabled?: boolean;
  /** Of the moving part, which needs a background of its own to hide the panel. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** A row that uncovers one action at its right when it is swiped to the left. In a recycling list give it a key. */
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
  // Not transparent and not without size, or screen readers would pass it over.
  tucked: { width: 1, height: 1 },
  focused: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 12 },
});
