/*
 * Finds out which biometric sensor the app can offer and shows the system's prompt. Both functions
 * turn errors of the library into a plain answer, 'none' or false, so callers need no error
 * handling.
 */
import {
  authenticateAsync,
  AuthenticationType,
  getEnrolledLevelAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

import type { GetBiometricKind, PromptBiometrics } from './types';

export const getBiometricKind: GetBiometricKind = async () => {
  try {
    const level = await getEnrolledLevelAsync();
    // The levels are ordered numbers: no protection and a mere screen lock are both below
    // `BIOMETRIC_WEAK`.
    if (level < SecurityLevel.BIOMETRIC_WEAK) return 'none';
    const types = await supportedAuthenticationTypesAsync();
    // Needed because `every` is true for an empty list, which would give 'face' below.
    if (types.length === 0) return 'none';
    // Android does not report which sensor is enrolled. If there are several, it is probably the fingerprint.
    return types.every((type) => type === AuthenticationType.FACIAL_RECOGNITION) ? 'face' : 'fingerprint';
  } catch {
    return 'none';
  }
};

export const promptBiometrics: PromptBiometrics = async (message, cancelLabel) => {
  try {
    // With the device fallback left on, the PIN or pattern of the phone also counts as success.
    const result = await authenticateAsync({
      promptMessage: message,
      cancelLabel,
      disableDeviceFallback: false,
    });
    return result.success;
  } catch {
    return false;
  }
};
