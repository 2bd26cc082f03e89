import { useCallback, useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, LayoutChangeEvent, ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';
import { useIsOverlayDoorShut } from '@/ui/kit/overlays/useOverlayDoor';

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
  onBlur,
  style,
  children,
  ...buttonProps
}: ButtonWithSafePressProps) {
  const [measured, setMeasured] = useState({ width: 0, height: 0 });
  const isPressed = useSharedValue(false);
  const hold = useRef<'idle' | 'filling' | 'armed'>('idle');
  const keyTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isLocked = useIsOverlayDoorShut();
  const holdDuration = delayLongPress + DEFAULT_PROGRESS_INIT_DURATION;

  const dropHold = useCallback(() => {
    clearTimeout(keyTimer.current);
    hold.current = 'idle';
    isPressed.set(false);
  }, [isPressed]);

  // Disabling ends the hold: a browser then reports no end of the press, the phone goes on with it.
  // So does the lock, under which the button still hears the release.
  useEffect(() => dropHold, [buttonProps.disabled, isLocked, dropHold]);

  const handleLayout = (event: LayoutChangeEvent) => {
    if (!toNumber(layoutStyle.width) || !toNumber(layoutStyle.height)) {
      const { width, height } = event.nativeEvent.layout;
      setMeasured({ width: Math.round(width), height: Math.round(height) });
    }
    onLayout?.(event);
  };
  const handleLongPress = (event: GestureResponderEvent) => {
    onLongPress?.(event);
    if (hold.current !== 'filling') return;
    hold.current = 'armed';
    triggerWithDefaultHapticFeedback();
  };
  const handlePressIn = (event: GestureResponderEvent) => {
    onPressIn?.(event);
    if (!onSafePress || isLocked) return;
    hold.current = 'filling';
    isPressed.set(true);
    // A browser reports no long press for a key that is held.
    if ('key' in event.nativeEvent) keyTimer.current = setTimeout(() => handleLongPress(event), holdDuration);
  };
  const handlePressOut = (event: GestureResponderEvent) => {
    onPressOut?.(event);
    const isConfirmed = hold.current === 'armed';
    dropHold();
    if (isConfirmed) onSafePress?.();
  };
  // The release of a key in another window is never heard here, and the next tap must not stand in for it.
  const handleBlur: ButtonProps['onBlur'] = (event) => {
    onBlur?.(event);
    dropHold();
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
      delayLongPress={holdDuration}
      style={[layoutStyle, style]}
      onBlur={handleBlur}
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
