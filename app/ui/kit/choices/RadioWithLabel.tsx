/*
 * Renders a radio button with an animated dot for parents that keep the choice themselves. A press
 * hands the button's own `value` to `onChange`, and the dot follows `checked` when the parent
 * updates it. The ring colours come from `getRingColors`, which combines the error and disabled
 * states.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { BORDER_RADIUS_ROUND } from '@/services/constants/layout';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { AppTheme } from '@/ui/theme/appTheme';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { ChoicePressable } from './ChoicePressable';
import { choiceStyles } from './choiceStyles';
import { useChosenScale } from './useChosenScale';

export interface RadioWithLabelProps<Value> {
  checked: boolean;
  /**
   * Not used for drawing; it is only handed back, so one handler can serve several buttons.
   */
  value: Value;
  onChange?: (value: Value) => void;
  text?: string;
  /** Replaces the text. */
  textElement?: ReactElement;
  isError?: boolean;
  isDisabled?: boolean;
  activeOpacity?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export function RadioWithLabel<Value>({
  checked,
  value,
  onChange,
  text,
  textElement,
  isError = false,
  isDisabled = false,
  activeOpacity = 0.6,
  containerStyle,
}: RadioWithLabelProps<Value>) {
  const theme = useAppTheme();
  // The dot is rendered in both states, and this style alone depends on `checked`. Mounting it
  // only when chosen would leave nothing to animate when the choice is removed.
  const dotStyle = useChosenScale(checked);

  return (
    <ChoicePressable
      accessibilityRole="radio"
      isChosen={checked}
      isDisabled={isDisabled}
      activeOpacity={activeOpacity}
      style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12, containerStyle]}
      onPress={() => onChange?.(value)}
    >
      <View style={[choiceStyles.ring, getRingColors(theme, isError, isDisabled)]}>
        <Animated.View
          style={[
            styles.dot,
            { backgroundColor: isDisabled ? theme.secondary400 : theme.primary400 },
            dotStyle,
          ]}
        />
      </View>
      {textElement ?? <Typography style={sharedLayoutStyles.flexShrink}>{text}</Typography>}
    </ChoicePressable>
  );
}

/**
 * The error is tested first, so a disabled button with an error keeps the `red300` border and only
 * its background changes, from `red100` to `secondary300`. With neither state no background is
 * set, and what lies behind the ring shows through.
 */
function getRingColors(theme: AppTheme, isError: boolean, isDisabled: boolean): ViewStyle {
  if (isError) {
    return { borderColor: theme.red300, backgroundColor: isDisabled ? theme.secondary300 : theme.red100 };
  }
  return isDisabled
    ? { borderColor: theme.secondary500, backgroundColor: theme.secondary300 }
    : { borderColor: theme.primary400 };
}

const styles = StyleSheet.create({ dot: { width: 12, height: 12, borderRadius: BORDER_RADIUS_ROUND } });
