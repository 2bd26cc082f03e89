import { GeneralStorageKeysEnum } from './generalStorageKeys';
import { storage } from './storage';

/** True until the first launch is counted, and again after a sign-out. */
export const getIsFirstLaunch = () => !storage.general.contains(GeneralStorageKeysEnum.LAUNCH_COUNTER);
