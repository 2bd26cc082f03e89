export type BiometricKind = 'none' | 'face' | 'fingerprint';

/** The sensor that is available and set up. Never rejects. */
export type GetBiometricKind = () => Promise<BiometricKind>;

/** Asks for biometrics or the screen lock. Resolves to false if the user cancels, fails, or has neither. */
export type PromptBiometrics = (message: string, cancelLabel?: string) => Promise<boolean>;
