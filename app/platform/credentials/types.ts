export interface Credentials {
  userName: string;
  password: string;
}

/** Texts of the system's authentication prompt. */
export interface CredentialsPrompt {
  title: string;
  subtitle: string;
  description: string;
  cancel: string;
}

/**
 * Gives the credentials kept under this name after the owner has shown a biometric or the device's passcode.
 * Nothing when none are kept (no prompt then), when the owner refuses, or when they can no longer be read.
 */
export type ReadCredentials = (
  service: string,
  prompt: CredentialsPrompt,
) => Promise<Credentials | undefined>;

/**
 * Replaces what is kept under this name. False when nothing was kept: the device has no screen lock or no
 * secure hardware, or there is no such store here. Never rejects.
 */
export type SaveCredentials = (service: string, credentials: Credentials) => Promise<boolean>;
