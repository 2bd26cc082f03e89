import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BaseButton, type BaseButtonProps, State } from 'react-native-gesture-handler';
import Animated, { withTiming } from 'react-native-reanimated';

import { buttonCommonStyles } from './buttonLayoutStyles';
import { ButtonStyleVariantEnum } from './buttonStyleVariants';
import { useButtonAnimatedStyle } from './useButtonAnimatedStyle';

const PRESS_TIMING = { duration: 200 };

export interface GestureHandlerButtonProps extends Omit<BaseButtonProps, 'style' | 'onHandlerStateChange'> {
  styleVariant?: ButtonStyleVariantEnum;
  ignoreDisabledStyle?: boolean;
  defaultBackgroundColor?: string;
  defaultBorderColor?: string;
  /**
   * Called when a finger touches or leaves the button. `onActiveStateChange` is no replacement: Android calls it only
   * on release.
   */
  onHeldChange?: (isHeld: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** A button above an area with gestures: those do not receive its touches, unlike with a plain pressable. */
export function GestureHandlerButton({
  styleVariant = ButtonStyleVariantEnum.Primary,
  enabled = true,
  ignoreDisabledStyle = false,
  defaultBackgroundColor,
  defaultBorderColor,
  onHeldChange,
  style,
  ...buttonProps
}: GestureHandlerButtonProps) {
  const { pressedSharedValue, animatedStyle } = useButtonAnimatedStyle({
    styleVariant,
    isDisabledStyle: !enabled && !ignoreDisabledStyle,
    defaultBackgroundColor,
    defaultBorderColor,
  });

  return (
    <Animated.View style={[styles.frame, animatedStyle, style]}>
      <BaseButton
        accessibilityRole="button"
        disallowInterruption
        rippleColor="transparent"
        {...buttonProps}
        enabled={enabled}
        style={styles.button}
        onHandlerStateChange={({ nativeEvent: { state } }) => {
          const isHeld = state === State.BEGAN || state === State.ACTIVE;
          pressedSharedValue.set(withTiming(isHeld ? 1 : 0, PRESS_TIMING));
          onHeldChange?.(isHeld);
        }}
      />
    </Animated.View>
  );
}

// The native button does not support borders, so a view around it has the border.
const { borderWidth, minHeight, ...buttonLayout } = buttonCommonStyles.common;

const styles = StyleSheet.create({
  frame: { borderWidth, minHeight, borderRadius: buttonLayout.borderRadius },
  button: { ...buttonLayout, flexGrow: 1 },
});
