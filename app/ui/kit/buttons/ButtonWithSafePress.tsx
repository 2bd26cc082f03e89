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
  /** Called on release, once the button has been held until its border closed. */
  onSafePress?: () => void;
  /** The button's box. */
  layoutStyle: ViewStyle;
  progressColor?: string;
  /** Milliseconds in which the border closes, after its lead-in. */
  delayLongPress?: number;
}

/** A button for what must not happen by a stray touch: it has to be held. */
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
    // A button that has faded away under the finger is let go of, too.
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
