import { useEffect, useState } from 'react';

import { getBiometricKind } from '@/platform/biometrics';
import type { BiometricKind } from '@/platform/biometrics/types';

/** The available biometric sensor; "none" until the system has reported it. */
export function useBiometric(): BiometricKind {
  const [kind, setKind] = useState<BiometricKind>('none');
  useEffect(() => {
    void getBiometricKind().then(setKind);
  }, []);
  return kind;
}
