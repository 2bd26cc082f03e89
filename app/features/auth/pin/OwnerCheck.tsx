import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { storage } from '@/services/storage/storage';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';

import { PinCode } from './PinCode';
import { useBiometricCheck } from './useBiometricCheck';
import { usePinEntry } from './usePinEntry';

interface OwnerCheckProps {
  isNeeded?: boolean;
  title: string;
  children: ReactNode;
}

/**
 * Asks for the PIN or biometrics before a screen that could give control of the car or the account to a stranger who
 * holds the unlocked phone. Users without a PIN have just signed in and are not asked.
 */
export function OwnerCheck({ isNeeded = true, title, children }: OwnerCheckProps) {
  const [isPassed, setIsPassed] = useState(() => !isNeeded || !storage.pincode.get());
  if (isPassed) return children;
  return (
    <FullScreenBackLayout title={title}>
      <OwnerPin onPassed={() => setIsPassed(true)} />
    </FullScreenBackLayout>
  );
}

interface OwnerPinProps {
  onPassed: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function OwnerPin({ onPassed, containerStyle }: OwnerPinProps) {
  const { owner } = useLocale().translations.lock.labels;
  const biometrics = useBiometricCheck(true, onPassed);
  const { digitCount, addDigit, deleteDigit } = usePinEntry(['enter'], onPassed);

  return (
    <PinCode
      testID="PIN_INPUT"
      label={owner}
      digitCount={digitCount}
      containerStyle={containerStyle}
      onKeyEnter={addDigit}
      onDelete={deleteDigit}
      {...biometrics.key}
    />
  );
}
