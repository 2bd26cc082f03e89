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
 * Asks for the PIN or biometrics; the first time, the user creates the PIN. The `key` resets the screen when a running
 * sign-in changes the user below it, because the new user has another PIN or none.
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
      // The start-up may have set `isPinAuth` for a PIN unlock that has expired since. With it, going to the
      // background would extend the unlock.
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
    isPinSet ? ['enter'] : ['create', 'repeat'],
    async () => {
      // After creating the PIN, the user can try biometrics. The result does not matter.
      if (!isPinSet) await biometrics.check();
      pass();
    },
    { isAboveLock: true },
  );

  const firstName = userData?.ext?.first_name;
  const greeting = firstName ? formatString(lock.labels.default, firstName) : lock.labels.withoutName;
  const labels = {
    enter: greeting,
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
