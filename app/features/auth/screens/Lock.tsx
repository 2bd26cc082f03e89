import { useFocusEffect } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useCallback, useRef, useState } from 'react';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { storage } from '@/services/storage/storage';
import { COLORS } from '@/ui/theme/palettes';

import { BootstrapAnimation } from '../lock/BootstrapAnimation';
import { bootstrapStyles } from '../lock/bootstrapStyles';
import { PIN_LENGTH } from '../pin/checkPin';
import { PinCode } from '../pin/PinCode';
import { useBiometricCheck } from '../pin/useBiometricCheck';
import { usePinEntry } from '../pin/usePinEntry';
import { usePreventClosing } from '../usePreventClosing';

/**
 * Lets nobody into a signed-in app without its PIN or a biometric; the first time the PIN is created here. A sign-in
 * that was on its way may end under it, and its user has another PIN, or none yet.
 */
export const Lock = () => <LockOfUser key={useAuth().userData?.sub} />;

function LockOfUser() {
  const { formatString, lock } = useLocale().translations;
  const { userData, setIsPinAuth, setPinExpiration } = useAuth();
  const navigation = useAppNavigation();
  const release = usePreventClosing();
  const [isPinSet] = useState(() => !!storage.pincode.get());
  const [isPassed, setIsPassed] = useState(false);
  const hasLeft = useRef(false);

  useFocusEffect(
    useCallback(() => {
      // The start may have found an unlock that has ended since; leaving the app would prolong it.
      setIsPinAuth(false);
    }, [setIsPinAuth]),
  );

  const pass = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    setIsPassed(true);
    setIsPinAuth(true);
    setPinExpiration();
    release();
    navigation.replace('Welcome');
  };

  const biometrics = useBiometricCheck(isPinSet, pass);
  const { step, digitCount, addDigit, deleteDigit } = usePinEntry(
    isPinSet ? ['prove'] : ['create', 'repeat'],
    async () => {
      // Whoever has just created the PIN may try the sensor; the answer changes nothing.
      if (!isPinSet) await biometrics.check();
      pass();
    },
    { isAboveLock: true },
  );

  const firstName = userData?.ext?.first_name;
  const greeting = firstName ? formatString(lock.labels.default, firstName) : lock.labels.withoutName;
  const labels = {
    prove: greeting,
    create: `${greeting}\n${lock.labels.new}`,
    repeat: lock.labels.repeat,
  };

  return (
    <>
      <StatusBar style="light" />
      <PinCode
        testID="PIN_INPUT"
        label={labels[step]}
        digitCount={isPassed ? PIN_LENGTH : digitCount}
        isLoading={isPassed}
        color={COLORS.secondary100}
        containerStyle={bootstrapStyles.container}
        onKeyEnter={addDigit}
        onDelete={deleteDigit}
        {...biometrics.key}
      >
        <BootstrapAnimation />
      </PinCode>
    </>
  );
}
