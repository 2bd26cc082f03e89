import type * as SdkModule from 'react-native-keychain';

import type { ReadCredentials, SaveCredentials } from './types';

// Loaded on first use, because importing it throws where its native module is missing, as in tests.
const getSdk = () => require('react-native-keychain') as typeof SdkModule;

export const readCredentials: ReadCredentials = async (service, prompt) => {
  try {
    const { ACCESS_CONTROL, getGenericPassword } = getSdk();
    const found = await getGenericPassword({
      service,
      accessControl: ACCESS_CONTROL.BIOMETRY_ANY_OR_DEVICE_PASSCODE,
      authenticationPrompt: prompt,
    });
    return found ? { userName: found.username, password: found.password } : undefined;
  } catch {
    return undefined;
  }
};

export const saveCredentials: SaveCredentials = async (service, { userName, password }) => {
  try {
    const { ACCESS_CONTROL, resetGenericPassword, SECURITY_LEVEL, setGenericPassword, STORAGE_TYPE } =
      getSdk();
    await resetGenericPassword({ service });
    const kept = await setGenericPassword(userName, password, {
      service,
      accessControl: ACCESS_CONTROL.BIOMETRY_ANY_OR_DEVICE_PASSCODE,
      securityLevel: SECURITY_LEVEL.SECURE_HARDWARE,
      // RSA encrypts with the public key, so the biometric prompt appears only for reading.
      storage: STORAGE_TYPE.RSA,
    });
    return kept !== false;
  } catch {
    return false;
  }
};
