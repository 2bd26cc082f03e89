/*
 * Renders the on-screen PIN keyboard and reports its keys to the parent without storing any
 * digits. Touches and the physical keys from `useDigitKeys` go through the same two handlers, so
 * both give haptic feedback and reach the same callbacks. Each key tracks its own pressed state
 * and hands it to its content, which changes colour accordingly.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BiometricKind } from '@/platform/biometrics/types';
import { useLocale } from '@/services/locale/useLocale';
import { triggerWithDefaultHapticFeedback } from '@/services/utils/haptics';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Title } from '@/ui/text/Title';
import { IconEnum } from '@/ui/theme/icons';

import { useDigitKeys } from './useDigitKeys';

/**
 * The 0 is missing here because it shares the last row with the biometrics and delete keys.
 */
const digitRows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];

/**
 * Has no entry for "none"; the keyboard checks for that kind before looking up an icon.
 */
const biometricIcons = { face: IconEnum.FaceId, fingerprint: IconEnum.TouchIdAndroid };

export interface PinKeyboardProps {
  onKeyEnter: (digit: string) => void;
  onDelete: () => void;
  /**
   * If false, the delete key still calls `onDelete`, but without haptic feedback.
   */
  canDelete: boolean;
  /** The icon of the biometrics key. With "none", there is no such key. */
  biometricKind?: BiometricKind;
  onBiometricsClick?: () => void;
  /** Colour of the keys, for backgrounds that are not from the theme. */
  color?: string;
  testID?: string;
}

export function PinKeyboard({
  onKeyEnter,
  onDelete,
  canDelete,
  biometricKind = 'none',
  onBiometricsClick,
  color,
  testID,
}: PinKeyboardProps) {
  const { auth, common } = useLocale().translations;

  const addDigit = (digit: string) => triggerWithDefaultHapticFeedback(() => onKeyEnter(digit));
  // With nothing to delete, the callback still runs, so the parent must cope with a deletion from
  // an empty PIN.
  const deleteDigit = () => (canDelete ? triggerWithDefaultHapticFeedback(onDelete) : onDelete());
  useDigitKeys(addDigit, deleteDigit);

  // Returns props to spread: a pressed key takes the theme colour instead of `color`, which may be
  // undefined.
  const getColor = (isPressed: boolean) => (isPressed ? { colorVariant: 'primary400' as const } : { color });

  // The text has no role of its own, because the surrounding key already carries the digit as its
  // accessibility label.
  const renderDigit = (digit: string) => (
    <PinKey key={digit} label={digit} onPress={() => addDigit(digit)}>
      {(isPressed) => (
        <Title level={3} accessibilityRole="none" {...getColor(isPressed)}>
          {digit}
        </Title>
      )}
    </PinKey>
  );

  // Without biometrics, an empty view takes the key's place in the last row, so that 0 stays in
  // the middle column.
  return (
    <View testID={testID} style={styles.keyboard}>
      {digitRows.map((digits) => (
        <View key={digits[0]} style={styles.row}>
          {digits.map(renderDigit)}
        </View>
      ))}
      <View style={styles.row}>
        {biometricKind === 'none' ? (
          <View style={styles.key} />
        ) : (
          <PinKey label={auth.passwordEntry} onPress={onBiometricsClick}>
            {(isPressed) => (
              <Typography icon={biometricIcons[biometricKind]} size={32} {...getColor(isPressed)} />
            )}
          </PinKey>
        )}
        {renderDigit('0')}
        <PinKey label={common.delete} onPress={deleteDigit}>
          {(isPressed) => <Typography icon={IconEnum.Delete} {...getColor(isPressed)} />}
        </PinKey>
      </View>
    </View>
  );
}

interface PinKeyProps {
  label: string;
  onPress?: () => void;
  children: (isPressed: boolean) => ReactNode;
}

/**
 * `activeOpacity` of 1 turns off the usual fading, since the change of colour already shows the
 * press.
 */
function PinKey({ label, onPress, children }: PinKeyProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <StyledTouchableOpacity
      accessibilityLabel={label}
      activeOpacity={1}
      style={styles.key}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      {children(isPressed)}
    </StyledTouchableOpacity>
  );
}

/**
 * The four rows share the fixed height equally, 75 each, and the three keys of a row share its
 * width.
 */
const styles = StyleSheet.create({
  keyboard: { width: '100%', height: 300 },
  row: { flex: 1, flexDirection: 'row' },
  key: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
