import { useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent, ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';

import { Button, type ButtonProps } from './Button';
import { buttonCommonStyles } from './buttonLayoutStyles';
import {
  ButtonProgressIndicator,
  DEFAULT_PROGRESS_DURATION,
  DEFAULT_PROGRESS_INIT_DURATION,
} from './ButtonProgressIndicator';
import { renderPressableChildren } from './renderPressableChildren';

export interface ButtonWithSafePressProps extends ButtonProps {
  /** Called on release, once the button has been held until its border closed. */
  onSafePress?: () => void;
  /** The button's box. Width and height are measured unless both are given. */
  layoutStyle: ViewStyle;
  progressColor?: string;
  /** Milliseconds in which the border closes, after its lead-in. */
  delayLongPress?: number;
}

const toNumber = (length: unknown) => (typeof length === 'number' ? length : 0);

/** A button for what must not happen by a stray touch: it has to be held. */
export function ButtonWithSafePress({
  onSafePress,
  layoutStyle,
  progressColor,
  delayLongPress = DEFAULT_PROGRESS_DURATION,
  onPressIn,
  onPressOut,
  onLongPress,
  onLayout,
  style,
  children,
  ...buttonProps
}: ButtonWithSafePressProps) {
  const [measured, setMeasured] = useState({ width: 0, height: 0 });
  const isPressed = useSharedValue(false);
  const isArmed = useRef(false);
  const { disabled = false } = buttonProps;

  // A button that is disabled while held reports no end of the press.
  useEffect(() => {
    if (disabled) isPressed.set(false);
  }, [disabled, isPressed]);

  const handleLayout = (event: LayoutChangeEvent) => {
    if (!toNumber(layoutStyle.width) || !toNumber(layoutStyle.height)) {
      const { width, height } = event.nativeEvent.layout;
      setMeasured({ width: Math.round(width), height: Math.round(height) });
    }
    onLayout?.(event);
  };
  const handlePressIn = (event: GestureResponderEvent) => {
    onPressIn?.(event);
    // A hold that was cut off by disabling must not confirm this press.
    isArmed.current = false;
    if (onSafePress) isPressed.set(true);
  };
  const handleLongPress = (event: GestureResponderEvent) => {
    onLongPress?.(event);
    if (!onSafePress) return;
    isArmed.current = true;
    triggerWithDefaultHapticFeedback();
  };
  const handlePressOut = (event: GestureResponderEvent) => {
    onPressOut?.(event);
    isPressed.set(false);
    if (!isArmed.current) return;
    isArmed.current = false;
    onSafePress?.();
  };

  const width = toNumber(layoutStyle.width) || measured.width;
  const height = toNumber(layoutStyle.height) || measured.height;
  const border = !!onSafePress && width > 0 && height > 0 && (
    <ButtonProgressIndicator
      width={width}
      height={height}
      borderRadius={toNumber(layoutStyle.borderRadius ?? buttonCommonStyles.common.borderRadius)}
      elementBorderWidth={layoutStyle.borderWidth ?? buttonCommonStyles.common.borderWidth}
      isPressedSharedValue={isPressed}
      progressDuration={delayLongPress}
      initAnimationDuration={DEFAULT_PROGRESS_INIT_DURATION}
      progressColor={progressColor}
    />
  );

  return (
    <Button
      {...buttonProps}
      delayLongPress={delayLongPress + DEFAULT_PROGRESS_INIT_DURATION}
      style={[layoutStyle, style]}
      onLayout={handleLayout}
      onLongPress={handleLongPress}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
    >
      {(state) => (
        <>
          {border}
          {renderPressableChildren(children, state)}
        </>
      )}
    </Button>
  );
}
