import type { GetBiometricKind, PromptBiometrics } from './types';

// Browsers support biometrics only for passkeys that are registered with a server.
export const getBiometricKind: GetBiometricKind = async () => 'none';
export const promptBiometrics: PromptBiometrics = async () => false;
