import { useState } from 'react';
import {
  type GestureResponderEvent,
  Keyboard,
  Platform,
  StyleSheet,
  type TextInputProps,
  View,
} from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';

import { layoutPadding, layoutWidth } from '@/services/constants/layout';
import { Typography } from '@/ui/kit/basics/Typography';
import { Row } from '@/ui/kit/cards/Row';
import { TextField } from '@/ui/kit/forms/TextField';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CodeCell } from './CodeCell';

export const CODE_LENGTH = 6;
const GAP = 10;
const CAR_SIZE = 28;
const cellWidth = (layoutWidth - 2 * layoutPadding - (CODE_LENGTH - 1) * GAP) / CODE_LENGTH;

interface CodeFieldWithCarProps extends Pick<TextInputProps, 'autoComplete' | 'textContentType'> {
  value: string;
  setValue: (value: string) => void;
  label?: string;
  isLoading: boolean;
  isError: boolean;
  /** Called when the code is complete. */
  onSubmit: (code: string) => void;
}

/** A field for a six-digit SMS code. A car icon marks the next digit. */
export function CodeFieldWithCar({
  value,
  setValue,
  label,
  isLoading,
  isError,
  onSubmit,
  ...autofill
}: CodeFieldWithCarProps) {
  const { altBackground } = useThemedStyles();
  const [isFocused, setIsFocused] = useState(true);
  const focusedIndex = Math.min(value.length, CODE_LENGTH - 1);

  const carStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring(focusedIndex * (cellWidth + GAP)) }],
  }));

  const change = (text: string) => {
    // A pasted code may contain spaces. If it was pasted after a rejected code, it replaces that code.
    const digits = text.replace(/\D/g, '');
    const added = digits.startsWith(value) ? digits.slice(value.length) : digits;
    const code = (added.length < CODE_LENGTH ? digits : added).slice(0, CODE_LENGTH);
    setValue(code);
    if (code.length < CODE_LENGTH || code === value) return;
    Keyboard.dismiss();
    if (!isLoading) onSubmit(code);
  };
  /** Tapping a cell deletes the digits from there on. */
  const deleteFrom = (x: number) => setValue(value.slice(0, Math.floor(x / (cellWidth + GAP))));

  return (
    <View>
      <Animated.View style={[styles.car, carStyle]}>
        <Typography icon={IconEnum.CarSideView} size={CAR_SIZE} colorVariant="primary500" />
      </Animated.View>
      <View style={[styles.box, altBackground]}>
        {!!label && (
          <Typography size={12} colorVariant="SecondaryText">
            {label}
          </Typography>
        )}
        <View>
          <Row aria-hidden style={styles.cells}>
            {Array.from({ length: CODE_LENGTH }, (_, index) => (
              <CodeCell
                key={index}
                symbol={value.charAt(index)}
                hasCursor={isFocused && index === value.length}
                isLoading={isLoading}
                isError={isError}
                width={cellWidth}
              />
            ))}
          </Row>
          <TextField
            autoFocus
            keyboardType="number-pad"
            accessibilityLabel={label}
            aria-invalid={isError}
            testID="CODE_INPUT"
            {...autofill}
            {...getPressProps(deleteFrom)}
            value={value}
            onChangeText={change}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            isFixedHeight={false}
            style={styles.input}
          />
        </View>
      </View>
    </View>
  );
}

/** `x`: distance of the tap from the left edge of the field. */
const getPressProps = (onPress: (x: number) => void): object =>
  Platform.OS === 'web'
    ? { onClick: ({ nativeEvent }: { nativeEvent: MouseEvent }) => onPress(nativeEvent.offsetX) }
    : { onPressIn: ({ nativeEvent }: GestureResponderEvent) => onPress(nativeEvent.locationX) };

const styles = StyleSheet.create({
  car: { alignSelf: 'flex-start', marginLeft: layoutPadding + (cellWidth - CAR_SIZE) / 2 },
  box: { padding: layoutPadding, borderRadius: 20 },
  cells: { gap: GAP },
  // Invisible above the cells: receives the keyboard input, the paste menu and the system's code suggestion.
  input: { ...StyleSheet.absoluteFill, opacity: 0 },
});
