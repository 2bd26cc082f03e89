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

const LENGTH = 6;
const GAP = 10;
const CAR_SIZE = 28;
const cellWidth = (layoutWidth - 2 * layoutPadding - (LENGTH - 1) * GAP) / LENGTH;

interface CodeFieldWithCarProps extends Pick<TextInputProps, 'autoComplete' | 'textContentType'> {
  value: string;
  setValue: (value: string) => void;
  label?: string;
  isLoading: boolean;
  isError: boolean;
  /** The sixth digit has been entered. */
  onSubmit: (code: string) => void;
}

/** Six cells for a code from a message. A car waits over the cell whose digit comes next. */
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
  const focusedIndex = Math.min(value.length, LENGTH - 1);

  const carStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring(focusedIndex * (cellWidth + GAP)) }],
  }));

  const change = (text: string) => {
    // A pasted code may come with blanks, and behind the digits of a refused one, whose place it takes.
    const digits = text.replace(/\D/g, '');
    const added = digits.startsWith(value) ? digits.slice(value.length) : digits;
    const code = (added.length < LENGTH ? digits : added).slice(0, LENGTH);
    setValue(code);
    if (code.length < LENGTH || code === value) return;
    Keyboard.dismiss();
    if (!isLoading) onSubmit(code);
  };
  /** Pressing a cell begins the code anew from there. */
  const cutAt = (x: number) => setValue(value.slice(0, Math.floor(x / (cellWidth + GAP))));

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
            {Array.from({ length: LENGTH }, (_, index) => (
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
            {...getPressProps(cutAt)}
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

/** Tells how far from its left edge the field is pressed. */
const getPressProps = (onPress: (x: number) => void): object =>
  Platform.OS === 'web'
    ? { onClick: ({ nativeEvent }: { nativeEvent: MouseEvent }) => onPress(nativeEvent.offsetX) }
    : { onPressIn: ({ nativeEvent }: GestureResponderEvent) => onPress(nativeEvent.locationX) };

const styles = StyleSheet.create({
  car: { alignSelf: 'flex-start', marginLeft: layoutPadding + (cellWidth - CAR_SIZE) / 2 },
  box: { padding: layoutPadding, borderRadius: 20 },
  cells: { gap: GAP },
  // Lies over the cells unseen: it takes the keys, the paste menu and the code that the system offers.
  input: { ...StyleSheet.absoluteFill, opacity: 0 },
});
