import type { ViewStyle } from 'react-native';

import { useLayout } from '@/ui/kit/layout/useLayout';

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
  onLayout,
  style,
  children,
  ...buttonProps
}: ButtonWithSafePressProps) {
  const measured = useLayout();
  const holdDuration = delayLongPress + DEFAULT_PROGRESS_INIT_DURATION;
  const { isPressed, handlers } = useHoldToConfirm({
    ...buttonProps,
    duration: holdDuration,
    // A button that has faded away under the finger is let go of, too.
    isEnabled: !buttonProps.disabled && buttonProps.pointerEvents !== 'none',
    onConfirm: () => onSafePress?.(),
    onTap: buttonProps.onPress,
  });

  const width = toNumber(layoutStyle.width) || Math.round(measured.width);
  const height = toNumber(layoutStyle.height) || Math.round(measured.height);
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
      delayLongPress={holdDuration}
      {...buttonProps}
      {...(onSafePress && handlers)}
      style={[heldStyle, layoutStyle, style]}
      onLayout={(event) => {
        measured.onLayout(event);
        onLayout?.(event);
      }}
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
