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
  /** What the PIN is asked for. */
  title: string;
  children: ReactNode;
}

/**
 * For a screen that gives away the car or the account: the open app may be in anybody's hands, so it takes the PIN
 * or a biometric first. Whoever has no PIN yet has just signed in.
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
  const { digitCount, addDigit, deleteDigit } = usePinEntry(['prove'], onPassed);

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
