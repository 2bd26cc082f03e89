import type { ViewStyle } from 'react-native';

import { Button, type ButtonProps } from './Button';
import { buttonCommonStyles } from './buttonLayoutStyles';
import {
  ButtonProgressIndicator,
  DEFAULT_PROGRESS_DURATION,
  DEFAULT_PROGRESS_INIT_DURATION,
} from './ButtonProgressIndicator';
import { renderPressableChildren } from './renderPressableChildren';
import { heldStyle, useHoldToConfirm } from './useHoldToConfirm';

export interface ButtonWithSafePressProps extends ButtonProps {
  /** Called on release, if the button was held until its border was complete. */
  onSafePress?: () => void;
  layoutStyle: ViewStyle;
  progressColor?: string;
  /** The time in milliseconds until the border is complete, after it has faded in. */
  delayLongPress?: number;
}

/** A button that must be held, for commands that must not run by accident. */
export function ButtonWithSafePress({
  onSafePress,
  layoutStyle,
  progressColor,
  delayLongPress = DEFAULT_PROGRESS_DURATION,
  style,
  children,
  ...buttonProps
}: ButtonWithSafePressProps) {
  const holdDuration = delayLongPress + DEFAULT_PROGRESS_INIT_DURATION;
  const { isPressed, handlers } = useHoldToConfirm({
    ...buttonProps,
    duration: holdDuration,
    // A button that has faded out while held counts as released.
    isEnabled: !buttonProps.disabled && buttonProps.pointerEvents !== 'none',
    purpose: buttonProps.accessibilityLabel,
    onConfirm: () => onSafePress?.(),
    onTap: buttonProps.onPress,
  });

  return (
    <Button
      delayLongPress={holdDuration}
      {...buttonProps}
      {...(onSafePress && handlers)}
      style={[heldStyle, layoutStyle, style]}
    >
      {(state) => (
        <>
          {onSafePress && (
            <ButtonProgressIndicator
              borderRadius={layoutStyle.borderRadius ?? buttonCommonStyles.common.borderRadius}
              elementBorderWidth={layoutStyle.borderWidth ?? buttonCommonStyles.common.borderWidth}
              isPressedSharedValue={isPressed}
              progressDuration={delayLongPress}
              progressColor={progressColor}
            />
          )}
          {renderPressableChildren(children, state)}
        </>
      )}
    </Button>
  );
}
