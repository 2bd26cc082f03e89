import type { ReadCredentials, SaveCredentials } from './types';

// A page has no store that is locked by the owner's finger; the browser's password manager fills the forms.
export const readCredentials: ReadCredentials = async () => undefined;
export const saveCredentials: SaveCredentials = async () => false;
