import type { ReadCredentials, SaveCredentials } from './types';

// Browsers have no storage with biometric protection. Their password manager fills in the forms.
export const readCredentials: ReadCredentials = async () => undefined;
export const saveCredentials: SaveCredentials = async () => false;
