import type { ReadCredentials, SaveCredentials } from './types';

// Browsers have no storage that is protected by biometrics. Their password manager fills in the forms
// instead.
export const readCredentials: ReadCredentials = async () => undefined;
export const saveCredentials: SaveCredentials = async () => false;
