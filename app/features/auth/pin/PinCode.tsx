/*
 * Stacks a label, the PIN dots and the keyboard at the lower end of the available space. The
 * parent passes the digit count down and receives key presses through the keyboard's callbacks, so
 * a single number drives both the dots and the delete key. `isLoading` changes only the dots: the
 * keyboard keeps reporting keys, and the parent must ignore them if they are unwanted.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { Pin } from './Pin';
import { PinKeyboard, type PinKeyboardProps } from './PinKeyboard';

/**
 * `canDelete` is left out because it follows from `digitCount`.
 */
interface PinCodeProps extends Omit<PinKeyboardProps, 'canDelete'> {
  label: string;
  digitCount: number;
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Rendered behind the keyboard. */
  children?: ReactNode;
}

/** A PIN field with its keyboard. The entered digits are kept by the parent. */
export function PinCode({
  label,
  digitCount,
  isLoading = false,
  color,
  containerStyle,
  children,
  ...keyboardProps
}: PinCodeProps) {
  // Comes last in the style list, so a bottom padding in `containerStyle` does not replace the
  // safe area's.
  const { paddingBottom } = useSafeAreaStyles();
  return (
    <View
      style={[
        sharedLayoutStyles.flex,
        sharedLayoutStyles.paddingHorizontal,
        styles.pad,
        containerStyle,
        paddingBottom,
      ]}
    >
      {children}
      <Typography size={20} textAlign="center" color={color}>
        {label}
      </Typography>
      <Pin filledCount={digitCount} color={color} isLoading={isLoading} />
      <PinKeyboard {...keyboardProps} canDelete={digitCount > 0} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({ pad: { alignItems: 'center', justifyContent: 'flex-end' } });
