import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { storage } from '@/services/storage/storage';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';

import { PinCode } from './PinCode';
import { useBiometricCheck } from './useBiometricCheck';
import { usePinEntry } from './usePinEntry';

/**
 * For a screen that gives away the car or the account: the open app may be in anybody's hands, so it takes the PIN
 * or a biometric first. Whoever has no PIN yet has just signed in, say, to recover the password.
 */
export function OwnerCheck({ isNeeded = true, children }: { isNeeded?: boolean; children: ReactNode }) {
  const [isPassed, setIsPassed] = useState(() => !isNeeded || !storage.pincode.get());
  return isPassed ? children : <OwnerPad onPassed={() => setIsPassed(true)} />;
}

function OwnerPad({ onPassed }: { onPassed: () => void }) {
  return (
    <FullScreenBackLayout>
      <OwnerPin onPassed={onPassed} />
    </FullScreenBackLayout>
  );
}

interface OwnerPinProps {
  onPassed: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function OwnerPin({ onPassed, containerStyle }: OwnerPinProps) {
  const { enter } = useLocale().translations.lock.labels;
  const biometrics = useBiometricCheck(true, onPassed);
  const { digitCount, addDigit, deleteDigit } = usePinEntry(['prove'], onPassed);

  return (
    <PinCode
      testID="PIN_INPUT"
      label={enter}
      digitCount={digitCount}
      containerStyle={containerStyle}
      onKeyEnter={addDigit}
      onDelete={deleteDigit}
      {...biometrics.key}
    />
  );
}
