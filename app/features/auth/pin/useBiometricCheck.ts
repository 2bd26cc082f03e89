import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { promptBiometrics } from '@/platform/biometrics';
import { useLocale } from '@/services/locale/useLocale';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';

import { useBiometric } from './useBiometric';

/** Biometrics instead of the PIN: the prompt opens with the PIN keyboard, and again by a key. Needs an existing PIN. */
export function useBiometricCheck(isPinSet: boolean, onPassed: () => void) {
  const { auth, common } = useLocale().translations;
  const navigation = useAppNavigation();
  const biometricKind = useBiometric();

  const check = async () =>
    navigation.isFocused() && (await promptBiometrics(auth.passwordEntry, common.cancel));
  const passByBiometrics = async () => {
    if (await check()) onPassed();
  };

  const promptOnOpening = useEffectEvent(() => {
    if (isPinSet) whenIdle(() => void passByBiometrics());
  });
  useEffect(() => {
    if (biometricKind !== 'none') promptOnOpening();
  }, [biometricKind]);

  return {
    /** For a user who has just created a PIN. Resolves to true if there is a sensor and it has accepted them. */
    check: async () => biometricKind !== 'none' && (await check()),
    /** Props of the PIN keyboard. */
    key: {
      biometricKind: isPinSet ? biometricKind : ('none' as const),
      onBiometricsClick: () => void passByBiometrics(),
    },
  };
}
