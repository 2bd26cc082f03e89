export interface Credentials {
  userName: string;
  password: string;
}

export interface CredentialsPrompt {
  title: string;
  subtitle: string;
  description: string;
  cancel: string;
}

/**
 * Returns the credentials after the user has passed a biometric check or entered the device's passcode.
 * Undefined if there are none (then without a prompt), if the user cancels, or if they can no longer be
 * decrypted.
 */
export type ReadCredentials = (
  service: string,
  prompt: CredentialsPrompt,
) => Promise<Credentials | undefined>;

/**
 * Saves or replaces the credentials. Never rejects. Resolves to false if they were not saved, because the
 * device has no screen lock or no secure hardware, or in a browser.
 */
export type SaveCredentials = (service: string, credentials: Credentials) => Promise<boolean>;
