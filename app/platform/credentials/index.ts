import type * as SdkModule from 'react-native-keychain';

import type { ReadCredentials, SaveCredentials } from './types';

// Loaded by the first call: the SDK fails at once where its native half is missing, as in tests.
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
      // Writes with the public key, so that only reading asks for the owner's finger.
      storage: STORAGE_TYPE.RSA,
    });
    return kept !== false;
  } catch {
    return false;
  }
};
