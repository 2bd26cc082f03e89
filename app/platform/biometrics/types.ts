export type BiometricKind = 'none' | 'face' | 'fingerprint';

/** The usable sensor of the device: present and with something enrolled. Never rejects. */
export type GetBiometricKind = () => Promise<BiometricKind>;

/**
 * Asks for a biometric or the device's own screen lock. True only when the owner passed:
 * refusal, failure and a missing sensor are all false.
 */
export type PromptBiometrics = (message: string, cancelLabel?: string) => Promise<boolean>;
