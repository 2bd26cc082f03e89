import type { GetBiometricKind, PromptBiometrics } from './types';

// Browsers offer biometrics only for keys registered with a server.
export const getBiometricKind: GetBiometricKind = async () => 'none';
export const promptBiometrics: PromptBiometrics = async () => false;
