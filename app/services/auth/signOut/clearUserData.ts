import { aLogger } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { deletePersonalFiles } from '@/services/storage/personalFiles';
import { storage } from '@/services/storage/storage';

import { userLeftListeners } from '../sessionListeners';

/**
 * Drops what the device keeps about the user, their sign-in apart; the telematics introduction is not shown
 * twice. All but the files is gone when the call returns.
 */
export function clearUserData(): void {
  userLeftListeners.notify();
  deletePersonalFiles().catch((failure: unknown) => aLogger.warn(failure));

  const { general } = storage;
  const isIntroductionFinished = general.getBoolean(GeneralStorageKeysEnum.ZAV_ONBOARDING_FINISHED);
  general.clearAll();
  if (isIntroductionFinished) general.set(GeneralStorageKeysEnum.ZAV_ONBOARDING_FINISHED, true);
  storage.pincode.clear();
  storage.zeltoTelematicsInfo.clear();
  storage.clearTelematicsTasksInfo();
}
