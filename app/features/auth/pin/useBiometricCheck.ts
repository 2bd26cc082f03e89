import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { promptBiometrics } from '@/platform/biometrics';
import { useLocale } from '@/services/locale/useLocale';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';

import { useBiometric } from './useBiometric';

/** The sensor in place of a PIN that is set: it is asked for by itself as the pad opens, and again by a key of the pad. */
export function useBiometricCheck(isPinSet: boolean, onPassed: () => void) {
  const { auth, common } = useLocale().translations;
  const navigation = useAppNavigation();
  const biometricKind = useBiometric();

  const check = async () =>
    navigation.isFocused() && (await promptBiometrics(auth.passwordEntry, common.cancel));
  const passByBiometrics = async () => {
    if (await check()) onPassed();
  };

  const promptByItself = useEffectEvent(() => {
    if (isPinSet) whenIdle(() => void passByBiometrics());
  });
  useEffect(() => {
    if (biometricKind !== 'none') promptByItself();
  }, [biometricKind]);

  return {
    /** For whoever has just created the PIN: whether there is a sensor and it has passed them. */
    check: async () => biometricKind !== 'none' && (await check()),
    /** For the pad. */
    key: {
      biometricKind: isPinSet ? biometricKind : ('none' as const),
      onBiometricsClick: () => void passByBiometrics(),
    },
  };
}
